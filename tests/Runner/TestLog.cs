/*
 * Turns the messages that xunit sends while it works into a result that the caller can wait for.
 * Read hands a new log to the work as its message sink, then blocks until OnMessage has seen the
 * end of a discovery or of a run. Each message wakes the waiting thread, which checks hasEnded
 * again.
 */
using Xunit;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace VEM.Tests;

/// <summary>Collects what the test framework reports, and prints the failures.</summary>
sealed class TestLog : LongLivedMarshalByRefObject, IMessageSink
{
    /// <summary>A test that takes longer hangs.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    /// <summary>
    /// Every message sets this, so the time limit applies to the silence between messages, not to
    /// the whole run.
    /// </summary>
    readonly AutoResetEvent news = new(false);
    readonly HashSet<string> running = [];
    readonly List<ITestCase> found = [];

    public ITestCase[] Found => [.. found];
    public int Passed { get; private set; }
    public int Failed { get; private set; }

    bool hasEnded;

    /// <summary>Waits until the work has reported its end.</summary>
    /// <exception cref="TimeoutException">A test hangs.</exception>
    public static TestLog Read(Action<TestLog> work)
    {
        var log = new TestLog();
        work(log);
        while (!log.hasEnded)
        {
            if (!log.news.WaitOne(patience))
                throw new TimeoutException($"These hang: {string.Join(", ", log.running)}");
        }
        return log;
    }

    public bool OnMessage(IMessageSinkMessage message)
    {
        lock (found)
        {
            switch (message)
            {
                case ITestCaseDiscoveryMessage discovery:
                    found.Add(discovery.TestCase);
                    break;
                case ITestPassed:
                    Passed++;
                    break;
                // A failed test is also an IFailureInformation, so this case must stand before the
                // general one to report the test's display name.
                case ITestFailed test:
                    Fail(test.Test.DisplayName, test);
                    break;
                case IFailureInformation error:
                    Fail(message.GetType().Name, error);
                    break;
                case IDiscoveryCompleteMessage or ITestAssemblyFinished:
                    hasEnded = true;
                    break;
                case ITestStarting test:
                    running.Add(test.Test.DisplayName);
                    break;
                case ITestFinished test:
                    running.Remove(test.Test.DisplayName);
                    break;
            }
        }
        news.Set();
        // True lets the framework go on; false would ask it to cancel.
        return true;
    }

    void Fail(string name, IFailureInformation error)
    {
        Failed++;
        Console.WriteLine($"Failed: {name}\n{ExceptionUtility.CombineMessages(error)}\n{ExceptionUtility.CombineStackTraces(error)}\n");
    }
}
