/*
 * Declares an empty public class with no members of its own.
 */
namespace Qvx.Engine;

public class AudioClip;
