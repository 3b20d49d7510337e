/*
 * Computes formulas that parse has put into postfix order. eval walks the tokens once with a
 * stack: numbers and variables push a value, functions and operators replace their arguments with
 * one result from call. simplify uses eval to work out constant parts beforehand, while EvalMath
 * parses, draws a random value and evaluates in one go. The name lists, the cases in call and the
 * index_ of a token share one numbering and must change together.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Qvx.Game;

public partial class Parser
{
    const string OPERATORS = "+-*/%^";
    /// <summary>
    /// Operators are numbered after the three names of funcs2: + is 3, - is 4, * is 5, / is 6, % is
    /// 7, ^ is 8. Another name in funcs2 needs both constants raised.
    /// </summary>
    const int PLUS = 3, TIMES = 5;
    /// <summary>
    /// One for each character of OPERATORS. As * ranks below %, 2*7%4 is 2*(7%4) = 6.
    /// </summary>
    static readonly int[] OPERATOR_PRIORITIES = [0, 0, 1, 2, 2, 3];

    static readonly List<string> consts = ["E", "PI", "DEGTORAD", "RADTODEG", "THS"];
    static readonly float[] constvalues = [MathFlash.E, MathFlash.PI, 0.017453292f, 57.29578f, 6.2831855f];

    static readonly List<string> funcs1 =
        ["sin", "cos", "tan", "asin", "acos", "atan", "sqrt", "log", "abs", "ceil", "floor", "round", "random", "fac", "exp", "lten"];

    static readonly List<string> funcs2 = ["min", "max", "pyt"];

    /// <summary>
    /// Scratch stack reused by eval, so one parser runs one evaluation at a time.
    /// </summary>
    float[] numbers = new float[16];

    // in the order of the names above
    float call(int function, float a) => function switch
    {
        0 => MathFlash.sin(a),
        1 => MathFlash.cos(a),
        2 => MathFlash.tan(a),
        3 => MathFlash.asin(a),
        4 => MathFlash.acos(a),
        5 => MathFlash.atan(a),
        6 => MathFlash.sqrt(a),
        7 => MathFlash.log(a),
        8 => MathFlash.abs(a),
        9 => MathFlash.ceil(a),
        10 => MathFlash.floor(a),
        11 => MathFlash.round(a),
        12 => randomValue * a,
        13 => factorial(a),
        14 => MathFlash.exp(a),
        _ => (float)StableMath.Log10(a),
    };

    // the operators follow the named functions
    static float call(int function, float a, float b) => function switch
    {
        0 => MathFlash.min(a, b),
        1 => MathFlash.max(a, b),
        2 => MathFlash.sqrt(a * a + b * b),
        PLUS => a + b,
        PLUS + 1 => a - b,
        TIMES => a * b,
        TIMES + 1 => a / b,
        TIMES + 2 => a % b,
        _ => MathFlash.pow(a, b),
    };

    /// <summary>The result of a formula in postfix order; variables are given as texts.</summary>
    public float eval(List<Token> pexpression, List<string> values)
    {
        if (pexpression.Count == 0) throw new InvalidOperationException("an empty formula has no result");
        // A token pushes at most one value, so the token count bounds the depth.
        if (numbers.Length < pexpression.Count) numbers = new float[pexpression.Count];
        var stack = numbers;
        var top = 0;
        foreach (ref readonly var token in CollectionsMarshal.AsSpan(pexpression))
        {
            // type_ doubles as the number of arguments; only TVAR, which is 3, takes none.
            if (top < token.type_ && token.type_ != TVAR) throw new InvalidOperationException("a function lacks an argument");
            switch (token.type_)
            {
                case TNUMBER:
                    stack[top++] = token.number_;
                    break;
                case TFUNC1:
                    stack[top - 1] = call(token.index_, stack[top - 1]);
                    break;
                case TFUNC2:
                    // The right argument lies on top: 10 4 - gives 10-4 = 6.
                    top--;
                    stack[top - 1] = call(token.index_, stack[top - 1], stack[top]);
                    break;
                default:
                    stack[top++] = float.Parse(values[token.index_], CultureInfo.InvariantCulture);
                    break;
            }
        }
        return stack[0];
    }

    /// <summary>Folds what has no variable in it.</summary>
    public List<Token> simplify(List<Token> parsedexpression)
    {
        // Constants still waiting for an operator. For x+2*3, in postfix x 2 3 * +, the * folds 2
        // and 3 to 6; the + finds only one constant, so x 6 + remains. The input list is left as
        // it was, since it may be the one parse caches.
        var numbers = new List<Token>();
        var output = new List<Token>();
        foreach (var token in parsedexpression)
        {
            var arguments = token.type_ is TFUNC1 or TFUNC2 ? (int)token.type_ : 0;
            if (token.type_ == TNUMBER) numbers.Add(token);
            else if (arguments > 0 && numbers.Count >= arguments)
            {
                var start = numbers.Count - arguments;
                var result = eval([.. numbers[start..], token], []);
                numbers.RemoveRange(start, arguments);
                numbers.Add(new Token { number_ = result });
            }
            else
            {
                output.AddRange(numbers);
                numbers.Clear();
                output.Add(token);
            }
        }
        output.AddRange(numbers);
        return output;
    }

    public float EvalMath(string str)
    {
        var tokens = parse(str);
        // One draw serves the whole formula, so random(10)-random(10) is 0.
        randomValue = SeededRandom.Shared.Value();
        return eval(tokens, []);
    }

    static float factorial(float a)
    {
        // Fractions are cut first: 4.7 gives 4*3*2*1 = 24. The stop at infinity matters for huge
        // values, where --f no longer changes f and the loop would not end.
        float f = MathF.Floor(a), result = f;
        while (f > 1 && !float.IsInfinity(result)) result *= --f;
        return result;
    }
}
