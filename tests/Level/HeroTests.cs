/*
 * Checks what one hero can do and suffer: moving, dashing, being hit, turning into a ghost,
 * leaving, and following the packets of a remote player. Each case starts with two heroes in a
 * fresh game, sends input or hits, and counts in single steps, since many of the limits are exact
 * to a step or close to it. The second hero serves as a bystander, a rescuer or a guest.
 */
namespace Qvx.Tests.Levels;

public sealed class HeroTests : IDisposable
{
    readonly LevelGame game = new(2);

    public void Dispose() => game.Dispose();

    static Hero hero => LevelGame.Hero(1);

    [Theory]
    [InlineData(1, 0, 5, 0)]
    [InlineData(1, 1, 3.5355f, 3.5355f)]
    public void A_stick_moves_at_most_at_full_speed(float x, float y, float vx, float vy)
    {
        game.Push(1, x, y);
        game.Run(20);
        Assert.Equal(vx, hero.physicComponent!.vx, 2);
        Assert.Equal(vy, hero.physicComponent.vy, 2);
    }

    [Fact]
    public void A_dash_begins_in_the_step_of_the_press_and_protects_longer_than_it_lasts()
    {
        game.Push(1, 1, 0);
        game.Run(10);
        var from = hero.px;
        Input.Send(game.Pads[0], PadButton.South, true);
        game.Run(1);
        Assert.True(hero.dashComponent.isDashing);
        Assert.True(hero.heroCooldown.isInvincibleFromDash());
        game.RunUntil(() => !hero.dashComponent.isDashing, "the dash ends", 15);
        // At most 15 steps of walking at 5 would cover 75, so 140 or more can only come from the
        // dash.
        Assert.InRange(hero.px - from, 140, 200);
        game.Hit(1);
        game.Run(1);
        // The dash is over, but its protection is not, so the hit costs nothing.
        Assert.Equal(Hero.HERO_NORMAL_DIFFICULTY_LIFE, hero.lifeComponent.hp);
        game.RunUntil(() => !hero.heroCooldown.isInvincible(), "the protection ends", 15);
        game.Hit(1);
        game.Run(1);
        Assert.Equal(Hero.HERO_NORMAL_DIFFICULTY_LIFE - 1, hero.lifeComponent.hp);
    }

    [Fact]
    public void A_dash_protects_until_the_19th_step()
    {
        Input.Send(game.Pads[0], PadButton.South, true);
        var steps = 1;
        // The first Run is already counted by the initial 1, so steps equals the number of steps
        // run. Protection is seen after 18 of them and is gone after the 19th.
        for (game.Run(1); hero.heroCooldown.isInvincibleFromDash(); game.Run(1)) steps++;
        Assert.Equal(19, steps);
    }

    [Fact]
    public void A_hit_protects_from_the_next_ones()
    {
        game.Hit(1);
        for (var i = 0; i < 30; i++)
        {
            // A new attacker each time, so the protection cannot depend on who struck the first
            // blow.
            CollisionCircleComponent.attackTargets(new Actor(), Hero.allCollisionEnemy, hero.px, hero.py, 4, 0, 0);
            game.Run(1);
        }
        Assert.Equal(Hero.HERO_NORMAL_DIFFICULTY_LIFE - 1, hero.lifeComponent.hp);
        Assert.Equal(Hero.HERO_NORMAL_DIFFICULTY_LIFE, LevelGame.Hero(2).lifeComponent.hp);
    }

    [Fact]
    public void A_friend_brings_a_ghost_back()
    {
        game.Kill(1);
        var ghost = HeroGhost.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_1);
        Assert.NotNull(ghost);
        Assert.Null(Hero.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_1));
        // The friend is put on the ghost again at each check, as the ghost may move; the ghost is
        // destroyed when touched.
        game.RunUntil(() =>
        {
            LevelGame.Hero(2).setPos(ghost.px, ghost.py);
            return ghost.destroyed;
        }, "the ghost is touched", 60);
        // The hero is looked up one step after the ghost has gone.
        game.Run(1);
        Assert.NotNull(Hero.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_1));
    }

    [Theory]
    [InlineData(2, 59, true)]
    [InlineData(2, 62, false)]
    [InlineData(1, 70, true)]
    public void Guests_leave_by_holding_the_button(int player, int steps, bool stays)
    {
        game.Press(player, PadButton.Back, steps);
        game.Run(2);
        Assert.Equal(stays, Hero.getHeroFromModelPlayer(ModelPlayerEnum.getFromPlayerId(player)) != null);
    }

    // speed 5: within 3 it is there, within 6 it is near
    [Theory]
    [InlineData(2, 2, 0, 0)]
    [InlineData(5, 0, 0.5f, 0)]
    [InlineData(10, 0, 1, 0)]
    [InlineData(40, 0, 1.5f, 0)]
    [InlineData(600, 0, 0, 0)]
    public void A_remote_hero_catches_up_with_its_packets(float dx, float dy, float inputX, float inputY)
    {
        var remote = new MetaMultiplayerHero(ModelPlayerEnum.PLAYER_1, new MultiplayerClient(), 0);
        var input = hero.addComponent(new HeroInputMultiplayer(remote, null));
        input.start();
        float x = hero.px + dx, y = hero.py + dy;
        remote.decodeUpdatePacket(new MetaMultiplayerPacketUpdate { px = x, py = y, life = 3 });
        // One direct update without a game step: any change of position comes from the input
        // component itself, not from movement.
        input.update();
        Assert.Equal((inputX, inputY), (MathF.Round(hero.controlComponent.moveInput.x, 3), MathF.Round(hero.controlComponent.moveInput.y, 3)));
        // No input has two causes, a gap of about 2.8 that is close enough and one of 600 that is
        // too far to walk. In both the hero is put exactly on the packet's position.
        if (inputX == 0) Assert.Equal((x, y), (hero.px, hero.py));
    }
}
