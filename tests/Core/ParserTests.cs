/*
 * Checks the formula parser on its own and behind FlashUtils. A formula goes through parse,
 * optionally simplify, and then eval with values as text. Bad input gives an empty result and a
 * message in errormsg, which FlashUtils.getResultOfFormula turns into 0.
 */
namespace Qvx.Tests.App;

public class ParserTests
{
    /// <summary>
    /// eval matches values to these names by position. One name begins with the other, so speed
    /// must not be read as sp.
    /// </summary>
    readonly Parser parser = new(["speed", "sp"]);

    /// <summary>
    /// Powers group from the left, (2^3)^2 = 64; % binds tighter than *, so 3*(3%4) = 9; and a
    /// leading minus comes before the power, (-2)^2 = 4.
    /// </summary>
    [Theory]
    [InlineData("2+3*4", 14)]
    [InlineData("8/2/2", 2)]
    [InlineData("2^3^2", 64)]
    [InlineData("3*3%4", 9)]
    [InlineData("-2^2", 4)]
    [InlineData("2^-1", 0.5f)]
    [InlineData("2*-3", -6)]
    [InlineData("(2+3)*4", 20)]
    [InlineData("max(1,2)", 2)]
    [InlineData("pyt(3,-4)", 5)]
    [InlineData("10/*note*/+2", 12)]
    [InlineData("2*PI", 6.2831855f)]
    [InlineData("sin(1)", 0.84147098f)]
    [InlineData("round(2.5)+lten(1000)", 5)]
    [InlineData("fac(5)", 120)]
    [InlineData("fac(0)", 0)]
    [InlineData("fac(-2)", -2)]
    [InlineData("fac(20000000)", float.PositiveInfinity)]
    [InlineData("speed*2", 8)]
    public void Evaluates_by_its_own_precedences(string formula, float expected)
    {
        Assert.Equal(expected, parser.eval(parser.parse(formula), ["4", "0"]));
        // Simplifying may shorten the parsed form but not change its value.
        Assert.Equal(expected, parser.eval(parser.simplify(parser.parse(formula)), ["4", "0"]));
    }

    [Theory]
    [InlineData("+1", 1, "unexpected operator")]
    [InlineData("1 2", 3, "unexpected number")]
    [InlineData("1\t", 1, "unknown character")]
    [InlineData("(1", 2, "unmatched \"()\"")]
    [InlineData("1)", 2, "unmatched \"()\"")]
    [InlineData("", 0, "parity")]
    [InlineData("max(abs(1),2)", 11, "unexpected \",\"")]
    [InlineData("max(1,abs(2))", 9, "unexpected function")]
    [InlineData("8/ *2", 4, "unexpected operator")]
    [InlineData("max(1)", 6, "parity")]
    public void Says_where_a_formula_is_wrong(string formula, int column, string message)
    {
        // The second round shows that a failed parse leaves nothing behind that alters the next
        // one.
        for (var round = 0; round < 2; round++)
        {
            Assert.Empty(parser.parse(formula));
            Assert.Equal($"parse error (column {column}): {message}", parser.errormsg);
        }
    }

    [Fact]
    public void Random_terms_follow_the_draw_that_was_handed_over_last()
    {
        FlashUtils.SetParserRandom(0.25f);
        Assert.Equal(125, FlashUtils.getResultOfFormula("100+random(100)"));
        FlashUtils.getResultOfFormula("1");
        FlashUtils.SetParserRandom(0.5f);
        // The same text as above must use the new draw, so a result may not be kept per formula.
        Assert.Equal(150, FlashUtils.getResultOfFormula("100+random(100)"));
    }

    [Theory]
    [InlineData("nonsense")]
    [InlineData("1.2.3")]
    [InlineData("0/0")]
    [InlineData("")]
    public void What_has_no_result_counts_as_zero(string formula) => Assert.Equal(0, FlashUtils.getResultOfFormula(formula));
}
