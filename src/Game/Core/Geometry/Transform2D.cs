namespace Qvx.Game;

/// <summary>
/// Position, turn, scale and colour of a node, y up. The node turns first, then its scale acts along the axes of its parent:
/// to stretch a turned thing along itself, stretch a child and turn the parent.
/// </summary>
public class Transform2D
{
    const float CLOSE_TO_ZERO = 0.01f;
    const float SAME_SHAPE = 0.0001f;

    public readonly ColorTransform colorTransform = new();
    /// <summary>With all parents applied; the walk writes it.</summary>
    public Affine concatenatedMatrix = Affine.identity;
    Affine _matrix = Affine.identity;
    float _rotation;
    float _scaleX = 1, _scaleY = 1;
    bool _isUniform = true;
    bool _isDirty;
    bool _isSplit = true;

    /// <summary>The walk must compose this node again, and with it all below it.</summary>
    public bool mustUpdateConcatened = true;

    /// <summary>Build the matrix from turn and scale even when the document's art is skewed.</summary>
    public bool forceUniform;

    public float x
    {
        get => _matrix.m03;
        set
        {
            if (value == _matrix.m03) return;
            _matrix.m03 = value;
            mustUpdateConcatened = true;
        }
    }

    public float y
    {
        get => _matrix.m13;
        set
        {
            if (value == _matrix.m13) return;
            _matrix.m13 = value;
            mustUpdateConcatened = true;
        }
    }

    public float scaleX
    {
        get
        {
            split();
            return _scaleX;
        }
        set
        {
            split();
            if (value == _scaleX) return;
            _scaleX = value;
            _isDirty = mustUpdateConcatened = true;
        }
    }

    public float scaleY
    {
        get
        {
            split();
            return _scaleY;
        }
        set
        {
            split();
            if (value == _scaleY) return;
            _scaleY = value;
            _isDirty = mustUpdateConcatened = true;
        }
    }

    /// <summary>Degrees, clockwise on screen.</summary>
    public float rotation
    {
        get
        {
            split();
            return _rotation / MathFlash.PI * 180;
        }
        set
        {
            split();
            var radians = value / 180 * MathFlash.PI;
            if (radians == _rotation) return;
            _rotation = radians;
            _isDirty = mustUpdateConcatened = true;
        }
    }

    /// <summary>Turn and scale together make the matrix. Skewed art keeps its own, whatever turn and scale are set.</summary>
    public bool isUniform
    {
        get
        {
            split();
            return _isUniform;
        }
    }

    /// <summary>Scaled to nothing.</summary>
    public bool isFlat
    {
        get
        {
            ref readonly var m = ref GetMatrix();
            return m.m00 * m.m11 == m.m01 * m.m10;
        }
    }

    public float getConcatScaleX() => concatenatedMatrix.m00;
    public float getConcatScaleY() => concatenatedMatrix.m11;

    public ref readonly Affine GetMatrix()
    {
        if (_isDirty) CalcMatrix();
        return ref _matrix;
    }

    /// <summary>Slants it: so much lower for each unit to the right.</summary>
    public void slant(float slope)
    {
        if (GetMatrix().m10 == -slope) return;
        _matrix.m10 = -slope;
        mustUpdateConcatened = true;
    }

    void CalcMatrix()
    {
        _isDirty = false;
        if (!_isUniform && !forceUniform) return;
        if (_rotation == 0)
        {
            _matrix.m00 = _scaleX;
            _matrix.m11 = _scaleY;
            _matrix.m01 = _matrix.m10 = 0;
            return;
        }
        float cos = MathFlash.cos(_rotation), sin = MathFlash.sin(_rotation);
        _matrix.m00 = cos * _scaleX;
        _matrix.m01 = sin * _scaleX;
        _matrix.m10 = -sin * _scaleY;
        _matrix.m11 = cos * _scaleY;
    }

    public void LoadFromTransform(Meta2DTransform record)
    {
        LoadFromMatrix(record.GetMatrix());
        colorTransform.LoadFromColorTransform(record.colorTransform);
    }

    public void LoadFromMatrix(in Affine matrix)
    {
        _matrix = matrix;
        _isDirty = _isSplit = false;
        mustUpdateConcatened = true;
    }

    public void copy(Transform2D other) => LoadFromMatrix(other.GetMatrix());

    // Clips load a matrix each frame and hardly ever need its parts, so it is taken apart when somebody asks.
    void split()
    {
        if (_isSplit) return;
        _isSplit = true;
        _isUniform = canCalculateScaleFromMatrix();
        _rotation = 0;
        _scaleX = _scaleY = 1;
        if (!_isUniform) return;
        if (_matrix.m10 != 0) _rotation = MathFlash.atan(-_matrix.m10 / _matrix.m11);
        var cos = _rotation == 0 ? 1 : MathFlash.cos(_rotation);
        _scaleX = _matrix.m00 / cos;
        _scaleY = _matrix.m11 / cos;
    }

    /// <summary>Whether a turn followed by a scale gives this matrix.</summary>
    bool canCalculateScaleFromMatrix()
    {
        ref var m = ref _matrix;
        if (isTooCloseToZero(m.m00) && isTooCloseToZero(m.m11)) return false;
        if (m.m01 == 0 && m.m10 == 0) return true;
        return m.m11 != 0 && m.m00 != 0 && Math.Abs(m.m00 * m.m10 + m.m01 * m.m11) <= SAME_SHAPE * Math.Abs(m.m00 * m.m11);
    }

    static bool isTooCloseToZero(float value) => value is >= 0 and <= CLOSE_TO_ZERO;

    /// <summary>Back to the start, except for the colour.</summary>
    public void Dispose()
    {
        _matrix = concatenatedMatrix = Affine.identity;
        _rotation = 0;
        _scaleX = _scaleY = 1;
        _isUniform = _isSplit = mustUpdateConcatened = true;
        _isDirty = forceUniform = false;
    }
}
