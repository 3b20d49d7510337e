using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A dashed outline where something will fly in at the edge of the view, or pop up.</summary>
public class EntryMark : Spawn
{
    /// <summary>Milliseconds from the mark to what it announces.</summary>
    public const float AHEAD = 850;

    const float EDGE = 24, SIZE_OF_ART = 10, SIZE_OF_SQUARE = 15, SIZE_OF_LARGE = 100, SIZE_OF_HUGE = 200, SIZE_OF_OTHERS = 30;
    const int STRIKE = 120;

    static readonly ModelSpawn[] FLYERS =
    [
        ModelSpawnEnum.ROUND_SPIKES, ModelSpawnEnum.ROUND_SPIKES_UNDER, ModelSpawnEnum.SQUARE, ModelSpawnEnum.PYRAMID_SNAKE, ModelSpawnEnum.PILLS,
        ModelSpawnEnum.TRIANGLE_SQUID, ModelSpawnEnum.FLAME_THROWER, ModelSpawnEnum.FX_SHOOTING_STAR, ModelSpawnEnum.SUBSTEP_DROP,
        ModelSpawnEnum.TELVO_SCEPTER_THROW, ModelSpawnEnum.COOL_FRIEND_HUGE_SAW, ModelSpawnEnum.QOL_BOMB_GOLEM,
        ModelSpawnEnum.SPIDER_LITTLE, ModelSpawnEnum.REZADER_BICYCLE_KICK,
    ];

    /// <summary>These come up anywhere in the view.</summary>
    static readonly ModelSpawn[] RISERS =
    [
        ModelSpawnEnum.SQUARE_APPEAR_STAY, ModelSpawnEnum.SAW_ON_RAIL, ModelSpawnEnum.LUNAR_WHALE_EXPLOSION, ModelSpawnEnum.FX_VARDUM_MID_BOSS,
    ];

    public EntryMark()
    {
        GameScene.instance.fxManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, ENEMY_APPEAR_ROUND_SPIKES_1);
    }

    /// <summary>Others are seen coming.</summary>
    public static bool isNeededBy(MetaSpawn entry)
    {
        if (Array.IndexOf(RISERS, entry.modelSpawn) >= 0) return true;
        // a ball that hangs in the air
        if (entry.modelSpawn == ModelSpawnEnum.ROUND_SPIKES && entry.metaParams.getNumber(ModelParamEnum.SPEED) == 0) return true;
        if (Array.IndexOf(FLYERS, entry.modelSpawn) < 0 || entry.metaParams.getPosition() is not { } place || !place.isBothUsed()) return false;
        float x = place.xAsNumber(), y = place.yAsNumber();
        return x < EDGE || x > Canvas.WIDTH - EDGE || y < EDGE || y > Canvas.HEIGHT - EDGE;
    }

    // a mark replaces nothing, whatever its entry does
    public override void initWithMetaspawn(MetaSpawn m)
    {
        metaSpawn = m;
        timeline.offset = m.getTimeline().timeWithWarning();
        applyParams(m.metaParams);
    }

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var row = metaSpawn.modelSpawn;
        var size = row == ModelSpawnEnum.SQUARE ? SIZE_OF_SQUARE
            : row == ModelSpawnEnum.COOL_FRIEND_HUGE_SAW || row == ModelSpawnEnum.FX_VARDUM_MID_BOSS ? SIZE_OF_HUGE
            : row == ModelSpawnEnum.FX_SHOOTING_STAR || row == ModelSpawnEnum.REZADER_BICYCLE_KICK ? SIZE_OF_LARGE
            : m.hasParam(ModelParamEnum.SIZE) ? m.getNumber(ModelParamEnum.SIZE) : SIZE_OF_OTHERS;
        // stripes and dashes of boxes keep their size, however large they are
        if (size >= SIZE_OF_LARGE || row == ModelSpawnEnum.SQUARE || row == ModelSpawnEnum.SQUARE_APPEAR_STAY)
            renderComponent!.setAnim(ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM);
        // theirs is the width, or a share of it
        if (row == ModelSpawnEnum.SQUARE_APPEAR_STAY || row == ModelSpawnEnum.SAW_ON_RAIL || row == ModelSpawnEnum.PILLS) size /= 2;
        renderComponent!.animView.setScale(size / SIZE_OF_ART);
        showMoment();
    }

    public override void update()
    {
        base.update();
        if (!timeline.isBeforeWarning()) destroy();
        else showMoment();
    }

    // the art strikes on its own beat, so it ends just before
    void showMoment() =>
        renderComponent!.animView.gotoAndStop(Math.Clamp(STRIKE + (int)(timeline.getDeltaFromWarning() * EngineTime.STEPS_PER_SECOND / 1000), 1, STRIKE - 1));
}

/// <summary>Walks along the timeline a little ahead of the music, and marks where things will come from.</summary>
public class LogicMarkEntries(ActorNormalLevelLogic level) : ActorComponent
{
    int next;
    float last;

    public override void update()
    {
        base.update();
        if (level.logicEnemyCreator is not { enabled: true, sfxView: { } music, metaSong.allSpawnsInOrder: { } entries } creator) return;
        var position = music.position;
        if (position < last) next = 0;
        last = position;
        for (; next < entries.Count && entries[next].getTimeline().timeWithWarning() <= position + EntryMark.AHEAD; next++)
        {
            var entry = entries[next];
            if (entry.getTimeline().time() > position && EntryMark.isNeededBy(entry) && creator.canCreateSpawn(entry)) new EntryMark().initWithMetaspawn(entry);
        }
    }
}
