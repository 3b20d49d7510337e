using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using System.Text;
using Xunit.Runner.Common;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestFramework(typeof(Qvx.Tests.SideBySide))]

namespace Qvx.Tests;

/// <summary>
/// The game keeps its state in class-wide fields, so a process runs one test at a time. This program starts a helper for each core, which is
/// itself once more, and hands out the tests. A single class runs right here, and with a debugger all do.
/// </summary>
public sealed class SideBySide : XunitTestFramework
{
    const string IS_HELPER = "QVX_TEST_HELPER";

    protected override ITestFrameworkExecutor CreateExecutor(Assembly assembly) => new Executor(new XunitTestAssembly(assembly, null, null));

    sealed class Executor(IXunitTestAssembly tests) : XunitTestFrameworkExecutor(tests)
    {
        public override async ValueTask RunTestCases(
            IReadOnlyCollection<IXunitTestCase> cases, IMessageSink sink, ITestFrameworkExecutionOptions options, CancellationToken token)
        {
            var runner = Environment.GetEnvironmentVariable(IS_HELPER) != null ? new Helper()
                : Debugger.IsAttached || cases.DistinctBy(shareOf).Count() < 2 ? XunitTestAssemblyRunner.Instance
                : new Lead();
            await runner.Run(TestAssembly, cases, sink, options, token);
        }
    }

    /// <summary>Tests of one share run in one process, one after another. What takes long begins early.</summary>
    static (int Turn, string Name) shareOf(IXunitTestCase test)
    {
        var type = test.TestMethod.TestClass.Class;
        return type.Namespace!.Split('.')[^1] switch
        {
            // sockets of another process would answer, too
            "Online" => (0, ""),
            _ when type == typeof(Ui.RoomsTests) => (0, ""),
            "Studio" or "Synth" => (1, type.FullName!),
            "Scripts" => (2, test.TestCaseDisplayName),
            _ => (3, type.FullName!),
        };
    }

    /// <summary>Runs each test that it reads of, and tells what happens, as a test program does for an editor.</summary>
    sealed class Helper : XunitTestAssemblyRunner
    {
        protected override async ValueTask<RunSummary> RunTestCollections(XunitTestAssemblyRunnerContext context, Exception? exception)
        {
            // what the game tells would bury what has failed
            Console.SetError(TextWriter.Null);
            var all = new RunSummary();
            using var orders = new StreamReader(Console.OpenStandardInput());
            while (await orders.ReadLineAsync() is { } order)
            {
                var test = SerializationHelper.Instance.Deserialize<IXunitTestCase>(order)!;
                all.Aggregate(await RunTestCollection(context, test.TestCollection, [test]));
            }
            return all;
        }
    }

    /// <summary>Hands out the tests, and passes on what the helpers tell.</summary>
    sealed class Lead : XunitTestAssemblyRunner
    {
        const int LONGEST_TEST_MS = 10 * 60_000;

        // tests of one may go to several helpers, and yet it begins and ends once
        readonly ConcurrentDictionary<string, RunSummary> collections = [];

        void count(string collection, RunSummary tests) => collections.AddOrUpdate(collection, tests, (_, sum) =>
        {
            sum.Aggregate(tests);
            return sum;
        });

        protected override async ValueTask<RunSummary> RunTestCollections(XunitTestAssemblyRunnerContext context, Exception? exception)
        {
            var shares = new ConcurrentQueue<IXunitTestCase[]>(
                context.TestCases.GroupBy(shareOf).OrderBy(share => share.Key).Select(share => share.ToArray()));
            await Task.WhenAll(Enumerable.Range(0, Math.Min(context.MaxParallelThreads, shares.Count)).Select(_ => Task.Run(() => lead(shares, context))));
            var all = new RunSummary();
            foreach (var (collection, sum) in collections)
            {
                all.Aggregate(sum);
                context.MessageBus.QueueMessage(new Xunit.v3.TestCollectionFinished
                {
                    AssemblyUniqueID = context.TestAssembly.UniqueID,
                    TestCollectionUniqueID = collection,
                    FinishTime = DateTimeOffset.UtcNow,
                    ExecutionTime = sum.Time,
                    TestsTotal = sum.Total,
                    TestsFailed = sum.Failed,
                    TestsSkipped = sum.Skipped,
                    TestsNotRun = sum.NotRun,
                });
            }
            return all;
        }

        /// <summary>Gives a helper share after share. The test that it does not outlive has failed, and another helper goes on.</summary>
        void lead(ConcurrentQueue<IXunitTestCase[]> shares, XunitTestAssemblyRunnerContext context)
        {
            Process? helper = null;
            IXunitTestCase? last = null;
            while (shares.TryDequeue(out var share))
                foreach (var test in share.TakeWhile(_ => !context.CancellationTokenSource.IsCancellationRequested))
                {
                    helper ??= start();
                    last = test;
                    if (!run(test, helper, context)) end();
                }
            if (helper == null) return;
            helper.StandardInput.Close();
            listen(helper, context);
            helper.WaitForExit();
            // 1 if a test has failed
            if (helper.ExitCode is not (0 or 1)) end();

            void end()
            {
                helper.WaitForExit();
                count(last!.TestCollection.UniqueID, XunitRunnerHelper.FailTestCases(
                    context.MessageBus, context.CancellationTokenSource, [last], $"The process of {{0}} ended with {helper.ExitCode}"));
                helper = null;
            }
        }

        static Process start() => Process.Start(new ProcessStartInfo("dotnet", [typeof(SideBySide).Assembly.Location, "-automated", "-class", "none"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            StandardOutputEncoding = Encoding.UTF8,
            Environment = { [IS_HELPER] = "yes" },
        })!;

        bool run(IXunitTestCase test, Process helper, XunitTestAssemblyRunnerContext context)
        {
            using var limit = new Timer(_ => helper.Kill(entireProcessTree: true), null, LONGEST_TEST_MS, Timeout.Infinite);
            try
            {
                helper.StandardInput.WriteLine(SerializationHelper.Instance.Serialize(test));
            }
            catch (IOException)
            {
                // the test before broke it a moment later
            }
            return listen(helper, context);
        }

        /// <summary>Until a test is over; false if the process is.</summary>
        bool listen(Process helper, XunitTestAssemblyRunnerContext context)
        {
            while (helper.StandardOutput.ReadLine() is { } line)
                switch (MessageSinkMessageDeserializer.Deserialize(line, null))
                {
                    case ITestCollectionFinished end:
                        count(end.TestCollectionUniqueID, new()
                        {
                            Time = end.ExecutionTime, Total = end.TestsTotal, Failed = end.TestsFailed, Skipped = end.TestsSkipped, NotRun = end.TestsNotRun,
                        });
                        return true;
                    case null or IDiscoveryStarting or IDiscoveryComplete or ITestAssemblyStarting or ITestAssemblyFinished:
                    case ITestCollectionStarting begin when !collections.TryAdd(begin.TestCollectionUniqueID, default):
                        break;
                    case var message:
                        if (!context.MessageBus.QueueMessage(message)) context.CancellationTokenSource.Cancel();
                        break;
                }
            return false;
        }
    }
}
