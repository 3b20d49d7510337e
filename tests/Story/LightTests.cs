/*
 * Checks on the tutorial map how the light halo reaches a new scale and follows the camera.
 */
namespace Qvx.Tests.Story;

public class LightTests
{
    [Fact]
    public void The_halo_widens_slowly_stops_at_once_and_stays_around_the_view()
    {
        using var game = new MapGame(ModelMapEnum.MAP_TUTORIAL);
        var halo = new LogicMapCavernLight();
        game.Run(2);
        halo.setScaleWithEase(1.25f);
        game.Run(12);
        Assert.InRange(halo.renderComponent!.animView.scaleX, 1.1f, 1.13f);
        game.Run(13);
        Assert.Equal(1.25f, halo.renderComponent.animView.scaleX);
        halo.setScaleWithEase(2);
        game.Run(5);
        // The widening to 2 is still under way; setForCavern must end it as well as set 1.25, or
        // the next five steps would show another scale.
        halo.setForCavern();
        CameraFlash.mainCamera.px += 300;
        game.Run(5);
        Assert.Equal(1.25f, halo.renderComponent.animView.scaleX);
        Assert.Equal(
            (CameraFlash.mainCamera.px, CameraFlash.mainCamera.py), (halo.px, halo.py),
            (a, b) => MathF.Abs(a.px - b.px) + MathF.Abs(a.py - b.py) < 40);
    }
}
