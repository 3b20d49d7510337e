/*
 * Separates another family of components from plain ActorComponent by type alone.
 */
namespace Qvx.Game;

public class RenderComponent : ActorComponent;
