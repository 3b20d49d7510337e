/*
 * Prepares the heroes for the last boss and directs their attack. setFullPower gives them lives
 * and a LogicFullPowerWeapon that is switched off; startAtk and lazerAtk look that weapon up and
 * pass over heroes without it, so setFullPower has to come first. placeForLastBoss flies the
 * heroes in and takes their controls away until they have arrived.
 */
namespace Qvx.Game;

/// <summary>The heroes of the last song.</summary>
public partial class LogicPlayersNormalLevel
{
    const int ARRIVAL = 180;

    /// <summary>
    /// Indexed by playerId - 1, so player 2 stands at (-95, 121).
    /// </summary>
    static readonly (int X, int Y)[] PLACES = [(0, 0), (-95, 121), (116, 198), (-203, 255)];

    public void setFullPower()
    {
        setLivesMaxAndHeal(9999);
        forEachHero(hero =>
        {
            hero.setFullPowerForEnding();
            hero.addComponent(new LogicFullPowerWeapon(hero) { enabled = false });
        });
    }

    public void startAtk(bool b) => forEachHero(hero =>
    {
        if (hero.getComponent<LogicFullPowerWeapon>() is { } weapon) weapon.enabled = b;
    });

    public void lazerAtk() => forEachHero(hero =>
    {
        if (hero.getComponent<LogicFullPowerWeapon>() is not { } weapon) return;
        weapon.lazerAtk();
        (hero.particuleComponent as HeroParticuleComponentFullPower)?.lazerAtk();
    });

    /// <summary>They rise from below, turning.</summary>
    public void placeForLastBoss() => forEachHero(hero =>
    {
        var target = getLastBossPosition(hero.modelPlayer);
        // Begins 154 below the target: player 2 rises from (-95, 275) to (-95, 121).
        hero.setPos(target.x, target.y + 154);
        hero.refresh();
        var move = EffectGotoEaseOut.addToActor(hero, target.x, target.y);
        move.ease.x = move.ease.y = 0.01f;
        move.duration = ARRIVAL;
        hero.start();
        hero.controlComponent.enabled = false;
        hero.heroRenderer.canUpdateDirection = false;
        hero.heroRenderer.Show(true);
        // Waits as long as the movement lasts, so that steering does not interfere with it. Both
        // use ARRIVAL and must stay equal.
        CallbackWaitEffect.addWaitCallFctToActor(hero, () => giveControlBack(hero), ARRIVAL);
        hero.addComponent(new EffectRotateFadeOut());
    });

    public static Point getLastBossPosition(ModelPlayer m)
    {
        // An id outside 1 to 4 gets (0, 0), the place of player 1.
        var (x, y) = m.playerId is >= 1 and <= 4 ? PLACES[m.playerId - 1] : default;
        return new Point(x, y);
    }

    public static void giveControlBack(Hero h) => h.controlComponent.enabled = h.heroRenderer.canUpdateDirection = true;
}
