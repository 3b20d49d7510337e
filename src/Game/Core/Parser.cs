/*
 * Turns the text of a formula into a list of tokens in postfix order, which eval can run without
 * knowing about priorities or parentheses. parse answers from the last formula or the cache where
 * it can, otherwise parseNew reads token by token. Each read gets the set of things allowed at
 * that place and returns the set allowed next; values go straight to the output, while operators
 * wait on a stack until push or the end releases them. The reading position and the last token's
 * data are fields, so one parser handles one formula at a time.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>One piece of a formula in postfix order.</summary>
public struct Token
{
    public uint type_;
    /// <summary>
    /// For a function or operator the case in call, for a variable its place in varnames and in the
    /// values given to eval.
    /// </summary>
    public int index_;
    /// <summary>
    /// Matters only while the token waits on the operator stack.
    /// </summary>
    public int prio_;
    public float number_;
}

/// <summary>
/// Formulas of song parameters, such as 100+random(200). The grammar has its own habits, which songs rely on:
/// a minus sign binds more tightly than a power, equal operators group from the left, "*" comes after "/" and "%".
/// </summary>
public partial class Parser
{
    /// <summary>
    /// The first three equal the number of arguments, which eval and simplify rely on. As TNUMBER
    /// is 0, a new Token without a type is a number.
    /// </summary>
    public const uint TNUMBER = 0, TFUNC1 = 1, TFUNC2 = 2, TVAR = 3;
    const int CACHED = 1000;

    [Flags]
    enum Expect { Primary = 1, Operator = 2, Left = 4, Right = 8, Comma = 16, Sign = 32 }

    const Expect OPERAND = Expect.Primary | Expect.Left | Expect.Sign;
    const Expect AFTER_VALUE = Expect.Operator | Expect.Right | Expect.Comma;

    public bool success;
    public string errormsg = "";
    /// <summary>What random multiplies: the last draw that was handed over.</summary>
    public float randomValue;

    readonly List<string> varnames;
    /// <summary>
    /// Holds only formulas that parsed without error. Callers get the cached list itself, so they
    /// must not change it.
    /// </summary>
    readonly Dictionary<string, List<Token>> parsed = [];
    readonly Stack<Token> operators = new();
    string expression = "";
    int pos;
    float tokennumber;
    int tokenprio;
    int tokenindex;
    /// <summary>
    /// Grows by 10 for each open parenthesis. As no priority exceeds 5, whatever is inside binds
    /// before what is outside.
    /// </summary>
    int tmpprio;
    /// <summary>
    /// Sum of the arguments that the operators and functions read so far will take.
    /// </summary>
    int parity;
    List<Token> _lastParsedExpession = [];
    string? _lastParsedFormula;

    /// <summary>
    /// Keeps the caller's list, not a copy. Cached tokens refer to variables by position, so the
    /// order must not change afterwards.
    /// </summary>
    public Parser(List<string> i_varnames) => varnames = i_varnames;

    public List<string> parserVars() => varnames;
    public bool MustUpdate(string formula) => _lastParsedFormula != formula;

    /// <summary>The formula in postfix order; empty after an error.</summary>
    public List<Token> parse(string expr)
    {
        if (!MustUpdate(expr))
        {
            // An earlier formula that failed may have left these two set, as a failure does not
            // replace the last good formula.
            success = true;
            errormsg = "";
            return _lastParsedExpession;
        }
        if (!parsed.TryGetValue(expr, out var output))
        {
            output = [];
            // The half-filled output is dropped and not cached, so the same faulty text is read
            // again next time.
            if (!parseNew(expr, output)) return [];
            // formulas come from songs, so there are few; those made from templates must not pile up
            if (parsed.Count == CACHED) parsed.Clear();
            parsed.Add(expr, output);
        }
        success = true;
        errormsg = "";
        _lastParsedFormula = expr;
        return _lastParsedExpession = output;
    }

    bool parseNew(string expr, List<Token> output)
    {
        success = true;
        errormsg = "";
        operators.Clear();
        expression = expr;
        pos = 0;
        tmpprio = 0;
        parity = 0;
        var expected = OPERAND;
        while (pos < expression.Length && success) expected = readToken(expected, output);
        if (!success) return false;
        // The text (1 ends here with 10.
        if (tmpprio != 0) return error_parsing(pos, "unmatched \"()\"");
        while (operators.TryPop(out var left)) output.Add(left);
        // Each operator turns its arguments into one value, so a single result needs one token
        // more than the arguments: 100+random(200) has 4 tokens and parity 2+1 = 3. The text 1,2
        // has 2 tokens and parity 0 and is refused.
        return output.Count == parity + 1 || error_parsing(pos, "parity");
    }

    Expect readToken(Expect expected, List<Token> output)
    {
        if (isOperator()) return readOperator(expected, output);
        if (isNumber()) return readValue(expected, output, "unexpected number");
        switch (expression[pos])
        {
            case '(':
                pos++;
                check(expected, Expect.Left, "unexpected \"(\"");
                tmpprio += 10;
                return OPERAND;
            case ')':
                pos++;
                check(expected, Expect.Right, "unexpected \")\"");
                tmpprio -= 10;
                return Expect.Operator | Expect.Right;
            case ',':
                pos++;
                check(expected, Expect.Comma, "unexpected \",\"");
                return Expect.Primary | Expect.Sign;
        }
        // Names are tried as constants, then functions, then variables, so a variable that starts
        // with the name of a constant or function is not recognised.
        if (isOneOf(consts))
        {
            tokennumber = constvalues[tokenindex];
            return readValue(expected, output, "unexpected constant");
        }
        if (isOneOf(funcs1)) return readFunction(expected, output, TFUNC1, 1);
        if (isOneOf(funcs2)) return readFunction(expected, output, TFUNC2, 2);
        if (isOneOf(varnames))
        {
            check(expected, Expect.Primary, "unexpected variable");
            output.Add(new Token { type_ = TVAR, index_ = tokenindex });
            return AFTER_VALUE;
        }
        if (expression[pos] == ' ') pos++;
        else error_parsing(pos, "unknown character");
        return expected;
    }

    Expect readOperator(Expect expected, List<Token> output)
    {
        var symbol = expression[pos - 1];
        // A sign becomes -1 and a multiplication of priority 4, above the 3 of a power: -2^2 is
        // (-1*2)^2 = 4. After a value Sign is not expected, so 5-3 subtracts.
        if (symbol == '-' && expected.HasFlag(Expect.Sign))
        {
            output.Add(new Token { number_ = -1 });
            tokenindex = TIMES;
            tokenprio = 4;
        }
        else if (symbol == '/' && pos < expression.Length && expression[pos] == '*')
        {
            var end = expression.IndexOf("*/", pos + 1, StringComparison.Ordinal);
            pos = end < 0 ? expression.Length : end + 2;
            return expected;
        }
        else check(expected, Expect.Operator, "unexpected operator");
        push(TFUNC2, output);
        parity += 2;
        return OPERAND;
    }

    Expect readValue(Expect expected, List<Token> output, string message)
    {
        check(expected, Expect.Primary, message);
        output.Add(new Token { number_ = tokennumber });
        return AFTER_VALUE;
    }

    Expect readFunction(Expect expected, List<Token> output, uint type, int arguments)
    {
        // A function may stand where an opening parenthesis may. Afterwards a bare value is
        // refused, so sin 2 is an error.
        check(expected, Expect.Left, "unexpected function");
        tokenprio = 5;
        push(type, output);
        parity += arguments;
        return Expect.Left;
    }

    void push(uint type, List<Token> output)
    {
        // Operators of equal priority are released first, which groups from the left: 8-2-1 is 5
        // and 2^3^2 is 64.
        var token = new Token { type_ = type, index_ = tokenindex, prio_ = tokenprio + tmpprio };
        while (operators.TryPeek(out var top) && top.prio_ >= token.prio_) output.Add(operators.Pop());
        operators.Push(token);
    }

    bool isOperator()
    {
        var i = OPERATORS.IndexOf(expression[pos]);
        if (i < 0) return false;
        tokenindex = PLUS + i;
        tokenprio = OPERATOR_PRIORITIES[i];
        pos++;
        return true;
    }

    bool isNumber()
    {
        // There is no exponent form: 1E3 reads as 1 followed by the constant E, which is an error.
        var start = pos;
        while (pos < expression.Length && (char.IsAsciiDigit(expression[pos]) || expression[pos] == '.')) pos++;
        if (pos == start) return false;
        tokennumber = float.Parse(expression.AsSpan(start, pos - start), NumberStyles.Float, CultureInfo.InvariantCulture);
        return true;
    }

    /// <summary>
    /// Takes the first name that the remaining text starts with, not the longest, so a longer name
    /// must come before one that is its beginning. On a match it moves pos past the name.
    /// </summary>
    bool isOneOf(List<string> names)
    {
        for (var i = 0; i < names.Count; i++)
        {
            if (string.CompareOrdinal(expression, pos, names[i], 0, names[i].Length) != 0) continue;
            tokenindex = i;
            pos += names[i].Length;
            return true;
        }
        return false;
    }

    /// <summary>
    /// Does not stop the caller, which finishes its token; the loop in parseNew ends afterwards.
    /// </summary>
    void check(Expect expected, Expect found, string message)
    {
        if (!expected.HasFlag(found)) error_parsing(pos, message);
    }

    /// <summary>
    /// Returns false so that a bool method can report and leave in one expression.
    /// </summary>
    public bool error_parsing(int column, string msg)
    {
        success = false;
        errormsg = $"parse error (column {column}): {msg}";
        return false;
    }
}
