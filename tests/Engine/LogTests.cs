/*
 * Checks that Recent lists messages oldest first with their level, once Clear has emptied it.
 */
namespace Qvx.Tests.Engine;

public class LogTests
{
    [Fact]
    public void keeps_messages_in_order()
    {
        Log.Clear();
        Log.Debug("one");
        Log.Warn("two");
        Assert.Equal([(LogLevel.Debug, "one"), (LogLevel.Warning, "two")], Log.Recent);
    }
}
