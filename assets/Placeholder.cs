/*
 * Declares one empty static class, which has no members and can't be instantiated.
 */
namespace Qvx.Assets;

static class Placeholder;
