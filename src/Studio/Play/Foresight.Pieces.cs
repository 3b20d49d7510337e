/*
 * Gives the creatures and props of single songs a rough shape among the threats, mostly by fixed
 * radii. addPiece gets no end time, so a case either lasts until the list is rebuilt or ends after
 * a short span built on SURE. It answers whether a case matched, as addEffect does. The order of
 * the cases matters where one type appears twice.
 */
namespace Qvx.Studio;

/// <summary>Things that belong to one song, as large as they look. Where they go round or sway, only the next moments are sure.</summary>
partial class Foresight
{
    const float SURE = 30;

    bool addPiece(Spawn spawn, float from)
    {
        float x = spawn.px, y = spawn.py, turn = spawn.renderComponent?.animView.rotation ?? 0;
        switch (spawn)
        {
            case VedoRoruvevSawGroup:
                both(x, y, turn, 100, from, FOREVER, 330);
                break;
            case VedoRoruvevBelt:
                // Lies along the lower edge of the view whatever the y of the spawn, and runs both
                // ways from its x.
                both(x, CameraFlash.mainCamera.boundsFOV.bottom, 0, 125, from, FOREVER);
                break;
            case VedoRoruvevHugeSaw saw:
                // and its chips behind it
                threats.Add(new(x, y, saw.physicComponent!.vx, 0, 230, 0, 0, FOREVER, 0));
                // Where the saw was 20 steps ago: at a speed of 5 the disc lies 100 px behind it
                // and 60 px higher.
                disc(x - saw.physicComponent.vx * 20, y - 60, 190, 0, SURE);
                break;
            case QOL_Bomb { fxWarning: { } warning }:
                // 27 bars to both sides of the warning, while the bomb itself counts as a flying
                // thing as well. Without a warning this case does not match.
                steps(warning.px, warning.py, 90, -13, 13, 0);
                addFlying(spawn, 40);
                break;
            case ThrownBomb bomb:
                // The danger is where the bomb will land, not where it is now.
                disc(bomb.gotoPos.x, bomb.gotoPos.y, 200, from, from + SURE);
                addFlying(spawn, 50);
                break;
            case QOL_Potion:
                disc(x, y, 125, from, FOREVER);
                break;
            case QOL_Potion4:
                disc(x, y, 260, from, FOREVER);
                break;
            case QOL_Imp:
                disc(x, y, 80, from, FOREVER);
                break;
            case Telvo_Cauldron:
                disc(x, y, 130, from, FOREVER);
                // The column goes down from the cauldron, as y grows downwards.
                band(x, y, 90, 100, from, FOREVER);
                break;
            case Telvo_Trumpet trumpet:
                // The angles mirror each other: -16 points right and slightly up, 196 left and
                // slightly up.
                band(x, y, trumpet.leftRight < 0 ? -16 : 196, 60 * trumpet.size, from, FOREVER, length: 300 * trumpet.size);
                break;
            case TelvoRegalia or Telvo_ScepterThrow or PlenuScythe:
                var physics = spawn.physicComponent;
                // The velocity carries the round shape along. Without physics it is taken to stand
                // still.
                threats.Add(new(x, y, physics?.vx ?? 0, physics?.vy ?? 0, spawn is Telvo_Crown ? 90 : 150, 0, from, from + 2 * SURE, 0));
                break;
            case PlenuGhost:
                disc(x, y, 55, from, from + 2 * SURE);
                break;
            case PlenuGhostDance:
                disc(x, y, 170, from, FOREVER);
                break;
            // Must stay before the next case: an arrow that still warns covers its whole line, and
            // once from has run out it is treated as flying.
            case Zub_Arrow arrow when from > 0:
                band(x, y, arrow.rotation, 45 * arrow.scale, from, from + 2 * SURE);
                break;
            case Zub_Arrow or CODSoloTrail:
                addFlying(spawn, 45);
                break;
            case Zub_BlockDestroy block:
                disc(x, y, 110 * block.size, from, from + 2 * SURE);
                break;
            case Zub_Intro:
                disc(x, y, 170, from, from + 2 * SURE);
                break;
            case CODTrail or CODSoloBall2:
                // Grows with the picture: scale 2 gives 2 * 30 + 30 = 90.
                disc(x, y, spawn.renderComponent!.animView.scaleX * 30 + 30, from, from + SURE);
                break;
            default:
                return false;
        }
        return true;
    }
}
