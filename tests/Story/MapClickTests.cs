/*
 * Clicks at points around a middle node and checks which node the hero reaches and which actions
 * are called. The map is built by the test itself, in a callback that runs while MapGame is being
 * constructed. After that the node's place on the screen is worked out, the mouse is sent to an
 * offset from it, and 600 steps leave time for the walk.
 */
namespace Qvx.Tests.Story;

/// <summary>A node in the middle: the next one on the right is in the picture, those on the left and above are not, and the way up is closed.</summary>
public class MapClickTests
{
    const float FAR = 1500;

    /// <summary>
    /// A click 300 to the right goes past the near node at 200: it leads there if that node has no
    /// picture of its own, and nowhere if it has one.
    /// </summary>
    [Theory]
    [InlineData("right", "near", "")]
    [InlineData("beyond the near one", "middle", "")]
    [InlineData("beyond the near one, unmarked", "near", "")]
    [InlineData("left", "far", "")]
    [InlineData("left, and a little above", "far", "")]
    [InlineData("up", "middle", "")]
    [InlineData("down", "middle", "pushed")]
    [InlineData("here", "middle", "entered")]
    public void A_click_leads_to_the_next_node_also_where_one_does_not_see_it(string where, string reached, string told)
    {
        var log = "";
        using var game = new MapGame(ModelMapEnum.MAP_INDUSTRY_ENTRY, map =>
        {
            var middle = map.createAndAddNode("nodePart1_0");
            // Places a node relative to the middle one and links the two; the position is set
            // before the link is made.
            MetaMapNode next(string name, float x, float y)
            {
                var node = map.createHidden(name, null);
                node.SetPosition(middle.x + x, middle.y + y);
                map.metaMapGraph.createAndAddLink2(middle, node);
                return node;
            }
            var near = next("near", 200, 0);
            if (!where.EndsWith("unmarked", StringComparison.Ordinal)) near.visual = new MovieClip();
            _ = next("far", -FAR, 0);
            // This link exists but is disabled, so a click upwards has to leave the hero where he
            // is.
            map.metaMapGraph.enableLinkBetweenNode(middle, next("closed", 0, -FAR), false);
            map.at(middle, action: () => log += "entered").actionOnDown = () => log += "pushed";
            map.metaMapGraph.startingNode = middle;
        });
        var here = MapGame.Navigation.currentNode!;
        // The camera gets time to come to rest, since the screen position below holds for its
        // present place.
        game.Run(60);
        var (x, y) = CameraFlash.mainCamera.toScreen(here.x, here.y);
        // Offsets on the screen, with y growing downwards. For the far node 60 to the left is
        // enough although it lies 1500 away: the click gives a direction, not the goal itself.
        var (right, down) = where switch
        {
            "right" => (200, 0),
            "beyond the near one" or "beyond the near one, unmarked" => (300, 0),
            "left" => (-60, 0),
            "left, and a little above" => (-200, -120),
            "up" => (0, -200),
            "down" => (0, 100),
            _ => (0, 0),
        };
        Input.SendMouse(x + right, y + down);
        game.Run(2);
        Input.Send(MouseButton.Left, true);
        game.Run(1);
        Input.Send(MouseButton.Left, false);
        game.Run(600);
        Assert.Equal((reached == "middle" ? "nodePart1_0" : reached, told), (MapGame.Navigation.currentNode!.name, log));
    }
}
