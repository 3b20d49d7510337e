using System.Runtime.CompilerServices;

// A process runs its tests one after another; SideBySide says why.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

namespace Qvx.Tests;

/// <summary>As usual, but on a machine that cannot draw the test is left out, with a word why.</summary>
sealed class FactAttribute : Xunit.FactAttribute
{
    public FactAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1) : base(file, line) =>
        SkipExceptions = [typeof(CannotStartException)];
}

/// <inheritdoc cref="FactAttribute"/>
sealed class TheoryAttribute : Xunit.TheoryAttribute
{
    public TheoryAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1) : base(file, line) =>
        SkipExceptions = [typeof(CannotStartException)];
}
