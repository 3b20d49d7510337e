/*
 * Declares an empty static class that holds no state or behaviour.
 */
namespace Qvx.Game;

static class Placeholder;
