/*
 * Holds the build type, the kind of controller and the debug switches as public static fields that
 * other code reads directly or through the small queries here. The controller kind is found by
 * comparing a joystick's hardware id with the known ids, and its number then selects the frame of
 * a button prompt. reset puts the fields back to their starting values by reflection, so a new
 * public field is covered without being listed, provided that its starting value is its type's
 * default.
 */
namespace Qvx.Game;

/// <summary>What differs between the builds of the game. A start-up variant fills it before anything else runs.</summary>
public static class VersionInfo
{
    public enum VersionType { Promo, PromoJEQ18, PromoZOQEast18, PromoQZ, Normal, Demo, PressQZ, PressZV }

    /// <summary>The values are frame numbers of the button-prompt clips.</summary>
    public enum ControllerType { PS3 = 1, xbox360, xboxOne, Keyboard, Switch, Switch_Joycon, PS4, Stadia, PS5 }

    /// <summary>
    /// This id and those below are compared with HardwareTypeGuid in GetControllerTypeByJoystick.
    /// Being readonly, they are skipped by reset.
    /// </summary>
    public static readonly Guid XBOX_ONE_GUID = new("19002688-7406-4f4a-8340-8d25335406c8");
    public static readonly Guid XBOX_360_GUID = new("d74a350e-fe8b-4e9e-bbcd-efff16d34115");
    public static readonly Guid DUALSHOCK_4_GUID = new("cd9718bf-a87a-44bc-8716-60a0def28a9f");
    public static readonly Guid DUALSHOCK_3_GUID = new("71dfe6c8-9e81-428f-a58e-c7e664b7fbed");
    public static readonly Guid STADIA_GUID = new("cadc4137-a139-4baa-bcbc-faddb8fd03b1");
    public static readonly Guid NINTENDO_PRO_GUID = new("7bf3154b-9db8-4d52-950f-cd0eed8a5819");
    public static readonly Guid NINTENDO_HALF_GUID = new("3eb01142-da0e-4a86-8ae8-a15c2b1f2a04");
    public static readonly Guid DUALSENSE_GUID = new("5286706d-19b4-4a45-b635-207ce78d8394");

    public static VersionType versionType = VersionType.Normal;
    /// <summary>
    /// Starts at 0, which no member of ControllerType has, since they count from 1; GetBtnFrame
    /// returns 0 until a kind is set.
    /// </summary>
    public static ControllerType controllerType;
    public static bool isDebug;
    public static bool DEBUG_1000HP;
    public static bool DEBUG_FORCE_ALL_COLLISIONS_VISIBLE;
    public static bool DEBUG_HIDE_UNLOCKED_SONGS_POPUP;
    public static bool DEBUG_freeMoveInMap;
    public static bool isFastSkip;
    public static bool promoAI;
    public static bool useSave = true;
    public static bool SaveDataLoadError;
    public static bool InputJapanInvert;
    public static bool DEBUG_FastLoading;
    public static bool DEBUG_FastTransition;
    public static bool DEBUG_tryToLoadFromResourceFirst;
    public static bool DEBUG_skipStoryLevelsCheat;
    public static bool DEBUG_LastBoss0Life;
    public static bool DEBUG_UnlockAllSongs;
    public static bool DEBUG_InvisibleSliceOWater;
    public static bool DEBUG_CollectTriangelChallenge;
    public static bool DEBUG_ChallengeFastComplete;
    public static bool DEBUG_ALWAYS_INTRO_PROMO_FIRSTBLOOM;
    public static bool DEBUG_DisableRumble;
    public static bool DEBUG_DisableInactivityCheckOnline;
    public static bool DEBUG_ForceMainSteamBranchSaveData;
    public static bool DEBUG_ForceNewSaveData;
    public static bool DEBUG_InfiniteLives;
    public static bool DEBUG_NoHitHero;

    public static bool isVersionType(VersionType t) => versionType == t;
    /// <summary>
    /// PromoQZ does not count as a promo here.
    /// </summary>
    public static bool isPromoVersionType() => versionType is VersionType.Promo or VersionType.PromoJEQ18 or VersionType.PromoZOQEast18;
    public static bool promoShowTextOnFirstBloom() => isPromoVersionType();
    public static bool isDemo() => versionType == VersionType.Demo;
    public static bool isControllerType(ControllerType t) => controllerType == t;
    public static bool isUsingInputPackage() => true;
    public static int GetBtnFrame() => (int)controllerType;
    /// <summary>
    /// The switch alone has no effect here: isDebug must be on as well. The same goes for
    /// DEBUG_canFastTransition, while the other debug fields are plain values without this
    /// condition.
    /// </summary>
    public static bool DEBUG_canFastLoad() => isDebug && DEBUG_FastLoading;
    public static bool DEBUG_canFastTransition() => isDebug && DEBUG_FastTransition;

    public static void setControllerTypeBasedOnController(Joystick? joystick) => controllerType = GetControllerTypeByJoystick(joystick);

    public static ControllerType GetControllerTypeByJoystick(Joystick? joystick)
    {
        // Without a joystick this is null, which equals none of the ids, so the result is xboxOne,
        // as for an unknown device. Keyboard is not among the results; it has to be assigned to
        // controllerType directly.
        var guid = joystick?.HardwareTypeGuid;
        if (guid == XBOX_360_GUID) return ControllerType.xbox360;
        if (guid == XBOX_ONE_GUID) return ControllerType.xboxOne;
        if (guid == DUALSHOCK_4_GUID) return ControllerType.PS4;
        if (guid == DUALSHOCK_3_GUID) return ControllerType.PS3;
        if (guid == STADIA_GUID) return ControllerType.Stadia;
        if (guid == NINTENDO_PRO_GUID) return ControllerType.Switch;
        if (guid == NINTENDO_HALF_GUID) return ControllerType.Switch_Joycon;
        if (guid == DUALSENSE_GUID) return ControllerType.PS5;
        return ControllerType.xboxOne;
    }

    internal static void reset()
    {
        // GetFields finds public fields only. Those that are not readonly get their type's
        // default, so each must be of a type that can be created without arguments; a string would
        // throw, and so would a const, which cannot be set.
        foreach (var field in typeof(VersionInfo).GetFields())
            if (!field.IsInitOnly)
                field.SetValue(null, Activator.CreateInstance(field.FieldType));
        (versionType, useSave) = (VersionType.Normal, true);
    }
}
