/*
 * Registers animations by id in one catalogue, so that code can name them as fields and data can
 * find them as text through getFromId. The fields depend on their order: NULL, then ALL, then the
 * animations, and last the two groups, which pick from the animations already made. Adding an
 * animation to ALL does not put it in a group; the groups are listed by hand.
 */
namespace Qvx.Game;

public static class ModelFlashAnimationEnum
{
    /// <summary>
    /// Takes the instance that ModelFlashAnimation itself holds instead of building another, so
    /// both names lead to the same object.
    /// </summary>
    public static readonly ModelFlashAnimation NULL = ModelFlashAnimation.NULL_;
    /// <summary>
    /// Has to be initialised before the first ALL.add below; otherwise that call would meet a null
    /// catalogue and the class could not be used.
    /// </summary>
    public static readonly Catalogue<ModelFlashAnimation> ALL = new(NULL);

    /// <summary>
    /// A registered entry, unlike NULL, which is only handed to the catalogue's constructor. Its id
    /// is "EMC", not the field name, so a lookup by text has to use "EMC". It also passes an
    /// explicit 0 as third argument, which the entries below leave out.
    /// </summary>
    public static readonly ModelFlashAnimation EMPTY = ALL.add(new ModelFlashAnimation("EMC", null, 0));

    /// <summary>
    /// Each id here repeats its field name letter for letter, so getFromId("FX_PISTON_ANIM") asks
    /// for FX_PISTON_ANIM. The compiler does not tie the two together: renaming a field leaves its
    /// id as it was, and changing an id breaks any data that still uses the old text, even where
    /// the spelling is odd, as in FX_HEGAGON_LINE_ANIM.
    /// </summary>
    public static readonly ModelFlashAnimation
        ENEMY_APPEAR_ROUND_SPIKES_3 = ALL.add(new ModelFlashAnimation("ENEMY_APPEAR_ROUND_SPIKES_3", null)),
        ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM", null)),
        ENEMY_APPEAR_SQUARE_PRE_PARADISE_2_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_APPEAR_SQUARE_PRE_PARADISE_2_ANIM", null)),
        ENEMY_BEAM_2_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_BEAM_2_ANIM", null)),
        ENEMY_BEAM_3_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_BEAM_3_ANIM", null)),
        ENEMY_BEAM_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_BEAM_ANIM", null)),
        ENEMY_BEAM_BLESS_ZIP_M = ALL.add(new ModelFlashAnimation("ENEMY_BEAM_BLESS_ZIP_M", null)),
        ENEMY_BEAM_BLESS_ZIP_S = ALL.add(new ModelFlashAnimation("ENEMY_BEAM_BLESS_ZIP_S", null)),
        ENEMY_BEAM_ZIPPER = ALL.add(new ModelFlashAnimation("ENEMY_BEAM_ZIPPER", null)),
        ENEMY_BEAM_ZIPPER_SMALL = ALL.add(new ModelFlashAnimation("ENEMY_BEAM_ZIPPER_SMALL", null)),
        ENEMY_DNA_PARTICLE_1_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_DNA_PARTICLE_1_ANIM", null)),
        ENEMY_DNA_PARTICLE_2_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_DNA_PARTICLE_2_ANIM", null)),
        ENEMY_ROUND_SPIKES_10_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_ROUND_SPIKES_10_ANIM", null)),
        ENEMY_ROUND_SPIKES_3_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_ROUND_SPIKES_3_ANIM", null)),
        ENEMY_ROUND_SPIKES_5_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_ROUND_SPIKES_5_ANIM", null)),
        ENEMY_ROUND_SPIKES_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_ROUND_SPIKES_ANIM", null)),
        ENEMY_SPIKE_BAR = ALL.add(new ModelFlashAnimation("ENEMY_SPIKE_BAR", null)),
        ENEMY_SPIKE_BAR_2 = ALL.add(new ModelFlashAnimation("ENEMY_SPIKE_BAR_2", null)),
        ENEMY_WALL_ANIM = ALL.add(new ModelFlashAnimation("ENEMY_WALL_ANIM", null)),
        ENEMY_WALL_ZIPPER = ALL.add(new ModelFlashAnimation("ENEMY_WALL_ZIPPER", null)),
        ENEMY_WALL_ZIPPER_MEDIUM = ALL.add(new ModelFlashAnimation("ENEMY_WALL_ZIPPER_MEDIUM", null)),
        FX_BONE_EDGE_1_ANIM = ALL.add(new ModelFlashAnimation("FX_BONE_EDGE_1_ANIM", null)),
        FX_BONE_EDGE_2_ANIM = ALL.add(new ModelFlashAnimation("FX_BONE_EDGE_2_ANIM", null)),
        FX_BONE_LINK_1_ANIM = ALL.add(new ModelFlashAnimation("FX_BONE_LINK_1_ANIM", null)),
        FX_BONE_LINK_2_ANIM = ALL.add(new ModelFlashAnimation("FX_BONE_LINK_2_ANIM", null)),
        FX_EQUALIZER_BORN_SURVIVOR = ALL.add(new ModelFlashAnimation("FX_EQUALIZER_BORN_SURVIVOR", null)),
        FX_EQUALIZER_CLOSE = ALL.add(new ModelFlashAnimation("FX_EQUALIZER_CLOSE", null)),
        FX_EQUALIZER_CLOSE_SMALL = ALL.add(new ModelFlashAnimation("FX_EQUALIZER_CLOSE_SMALL", null)),
        FX_EQUALIZER_NATURAL_PREDATOR = ALL.add(new ModelFlashAnimation("FX_EQUALIZER_NATURAL_PREDATOR", null)),
        FX_EQUALIZER_YOURE_BORN_SURVIVOR = ALL.add(new ModelFlashAnimation("FX_EQUALIZER_YOURE_BORN_SURVIVOR", null)),
        FX_HEGAGON_LINE_ANIM = ALL.add(new ModelFlashAnimation("FX_HEGAGON_LINE_ANIM", null)),
        FX_HEGAGON_LINE_REVERSE_ANIM = ALL.add(new ModelFlashAnimation("FX_HEGAGON_LINE_REVERSE_ANIM", null)),
        FX_LUNARWHALE_SHAPE1_ANIM = ALL.add(new ModelFlashAnimation("FX_LUNARWHALE_SHAPE1_ANIM", null)),
        FX_LUNARWHALE_SHAPE2_ANIM = ALL.add(new ModelFlashAnimation("FX_LUNARWHALE_SHAPE2_ANIM", null)),
        FX_LUNARWHALE_SHAPE3_ANIM = ALL.add(new ModelFlashAnimation("FX_LUNARWHALE_SHAPE3_ANIM", null)),
        FX_PISTON_2_ANIM = ALL.add(new ModelFlashAnimation("FX_PISTON_2_ANIM", null)),
        FX_PISTON_ANIM = ALL.add(new ModelFlashAnimation("FX_PISTON_ANIM", null)),
        FX_SPECTRUM_BAR_SIDE_1_ANIM = ALL.add(new ModelFlashAnimation("FX_SPECTRUM_BAR_SIDE_1_ANIM", null)),
        FX_SPECTRUM_BAR_SIDE_2_ANIM = ALL.add(new ModelFlashAnimation("FX_SPECTRUM_BAR_SIDE_2_ANIM", null)),
        FX_SPECTRUM_BAR_SIDE_3_ANIM = ALL.add(new ModelFlashAnimation("FX_SPECTRUM_BAR_SIDE_3_ANIM", null)),
        FX_SQUARE_WAVE_2_ANIM = ALL.add(new ModelFlashAnimation("FX_SQUARE_WAVE_2_ANIM", null)),
        FX_SQUARE_WAVE_ANIM = ALL.add(new ModelFlashAnimation("FX_SQUARE_WAVE_ANIM", null));

    /// <summary>
    /// Must come after the animations, since it copies the field's value at this moment; placed
    /// above them it would hold null. It lists ENEMY_APPEAR_ROUND_SPIKES_3 alone, not the two
    /// ENEMY_APPEAR_SQUARE entries.
    /// </summary>
    public static readonly VectorFlash<ModelFlashAnimation> ALL_APPEAR = new([ENEMY_APPEAR_ROUND_SPIKES_3]);
    /// <summary>
    /// Holds the plain ENEMY_ROUND_SPIKES_ANIM alone; the variants with 3, 5 and 10 in their names
    /// are not part of it.
    /// </summary>
    public static readonly VectorFlash<ModelFlashAnimation> ALL_ROUND_SPIKES = new([ENEMY_ROUND_SPIKES_ANIM]);

    public static ModelFlashAnimation getFromId(string? id) => ALL.getFromId(id);
}
