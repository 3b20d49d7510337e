/*
 * Carries a single GUID that any holder can read or replace.
 */
namespace Qvx.Engine;

public class Joystick
{
    /// <summary>
    /// Reads as Guid.Empty until somebody assigns it.
    /// </summary>
    public Guid HardwareTypeGuid;
}
