/*
 * Gives a beam a set length instead of one that crosses the view. applyParams settles the length
 * and its ratio to the drawn art, then refresh leads to showLook, which stretches the art and sets
 * the radius. The inherited collision code reads that radius and reach, so art and hit line have
 * to change together. Two short zipper looks ignore the given length and thickness and use fixed
 * measures.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A beam of a given length.</summary>
public class BeamBorderless : BeamBase
{
    // how long the art of each look is drawn
    public const float BEAM_SCALE_BASE = 2624.75f, BEAM_2_SCALE_BASE = 1345.75f, BEAM_3_SCALE_BASE = 1365;
    public const float BEAM_ZIPPER_SMALL_HEIGHT = 241.3f, BEAM_ZIPPER_MEDIUM_HEIGHT = 241.75f;
    public const float BEAM_RADIUS_ZIPPER_MEDIUM = 49.525f;
    public const float BEAM_ZIPPER_MEDIUM_OFFSET = 4.275f, BEAM_ZIPPER_SMALL_OFFSET = 0.75f;

    /// <summary>The length.</summary>
    public float height = 100;
    public float lengthRatio = 1;

    public BeamBorderless() => refresh();

    public static Spawn createBeam() => new BeamBorderless();

    /// <summary>
    /// The round ends add a radius each, so both are taken off: length 100 with radius 12.5 leaves
    /// a line of 75, which covers 100 again.
    /// </summary>
    protected override float reach => height - 2 * radius;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        height = m.getNumber(ModelParamEnum.HEIGHT);
        if (modelAnim == ENEMY_BEAM_BLESS_ZIP_M) height = BEAM_ZIPPER_MEDIUM_HEIGHT;
        else if (modelAnim == ENEMY_BEAM_BLESS_ZIP_S) height = BEAM_ZIPPER_SMALL_HEIGHT;
        // The length has to be final by now, as the fixed zipper lengths replace the parameter
        // above. With ENEMY_BEAM_3_ANIM a length of 2730 gives 2730 / 1365 = 2.
        lengthRatio = height / lengthOfArt();
        if (modelAnim == ENEMY_BEAM_2_ANIM || isShortZipper) mustOffsetCol = true;
        refresh();
    }

    bool isShortZipper => modelAnim == ENEMY_BEAM_BLESS_ZIP_M || modelAnim == ENEMY_BEAM_BLESS_ZIP_S;

    float lengthOfArt()
    {
        // Dividing the length by itself gives a ratio of 1, so this art keeps its drawn length.
        if (isShortZipper) return height;
        return modelAnim == ENEMY_BEAM_2_ANIM ? BEAM_2_SCALE_BASE : modelAnim == ENEMY_BEAM_3_ANIM ? BEAM_3_SCALE_BASE : BEAM_SCALE_BASE;
    }

    protected override void showLook()
    {
        base.showLook();
        if (beamMc is { } beam) beam.scaleX = lengthRatio;
        if (modelAnim == ENEMY_BEAM_BLESS_ZIP_M)
        {
            radius = BEAM_RADIUS_ZIPPER_MEDIUM;
            shiftMirrored(BEAM_ZIPPER_MEDIUM_OFFSET);
        }
        else if (modelAnim == ENEMY_BEAM_BLESS_ZIP_S)
        {
            radius = BEAM_RADIUS_ZIPPER_SMALL;
            shiftMirrored(BEAM_ZIPPER_SMALL_OFFSET);
        }
        else radius = scale * BASE_BEAM_RADIUS;
    }

    public static void foretell(Forecast ahead)
    {
        var radius = BASE_BEAM_RADIUS * ahead.scale;
        // The same sum as in reach: HEIGHT 300 at scale 2 gives radius 25 and a band of 250.
        ahead.danger.band(ahead.x, ahead.y, ahead.turn, radius, 0, ahead.lasts, length: ahead.m.getNumber(ModelParamEnum.HEIGHT) - 2 * radius);
    }
}
