/*
 * Common type through which listeners receive events such as those of the mouse.
 */
namespace Qvx.Game;

public class FlashEvent;
