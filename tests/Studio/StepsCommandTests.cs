/*
 * Compares the whole report of StepsCommand.Play with a fixed text, so any change in the order of
 * steps, in the pause or in the animation shows up as another line.
 */
using Qvx.Studio;

namespace Qvx.Tests.Studio;

public class StepsCommandTests
{
    [Fact]
    public void Ten_seconds_go_the_same_way_every_time()
    {
        var output = new StringWriter { NewLine = "\n" };
        StepsCommand.Play(output);
        // The walker goes 2 a step, from 122 at step 61 to 242 at step 121, and stands at 398 from
        // step 200 to 290. The empty line at the end stands for the last line break.
        Assert.Equal("""
            step  61: a second of play; walker at 122, lamp on frame 21 shows dark
            step 121: a second of play; walker at 242, lamp on frame 1 shows light
            step 181: a second of play; walker at 362, lamp on frame 21 shows dark
            step 200: pause; walker at 398, lamp on frame 40 shows dark
            step 290: on again; walker at 398, lamp on frame 40 shows dark
            step 331: a second of play; walker at 482, lamp on frame 1 shows light
            step 391: a second of play; walker at 602, lamp on frame 21 shows dark
            step 451: a second of play; walker at 722, lamp on frame 1 shows light
            step 511: a second of play; walker at 842, lamp on frame 21 shows dark
            step 571: a second of play; walker at 962, lamp on frame 1 shows light
            step 600: the end; walker at 1020, lamp on frame 31 shows dark

            """, output.ToString());
    }
}
