namespace Qvx.Game;

/// <summary>
/// Where a document puts an object: x' = a x + c y + tx and y' = b x + d y with y down, as on screen; only ty is kept negated, growing upwards.
/// </summary>
public struct Meta2DMatrix()
{
    public float a = 1, b, c, d = 1, tx, ty;
}

/// <summary>A tint colour and how much of it shows.</summary>
public struct MetaColorTransform()
{
    public float flashTintR, flashTintG, flashTintB;
    public float tintPrct;
    public float alpha = 1;

    public readonly float getOknarR() => getOknar(flashTintR, tintPrct);
    public readonly float getOknarG() => getOknar(flashTintG, tintPrct);
    public readonly float getOknarB() => getOknar(flashTintB, tintPrct);

    /// <summary>The channel as nodes hold it: 0.5 leaves the art alone, more brightens, less darkens.</summary>
    public static float getOknar(float flashTint, float tintPrct) => (flashTint - 0.5f) * tintPrct + 0.5f;
}

/// <summary>Placement and colour of an object in a document.</summary>
public class Meta2DTransform
{
    public Meta2DMatrix matrix = new();
    public MetaColorTransform colorTransform = new();

    /// <summary>The same placement with y up.</summary>
    public Affine GetMatrix() => new()
    {
        m00 = matrix.a, m01 = -matrix.c, m03 = matrix.tx,
        m10 = -matrix.b, m11 = matrix.d, m13 = matrix.ty,
    };
}
