using Xunit;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace VEM.Tests;

/// <summary>Collects what the test framework reports.</summary>
sealed class TestLog : LongLivedMarshalByRefObject, IMessageSink
{
    /// <summary>
    /// After this time without any news, a test counts as hanging. On a busy machine, a healthy test can take minutes under Wine.
    /// </summary>
    static readonly TimeSpan silenceTimeout = TimeSpan.FromMinutes(10);

    readonly AutoResetEvent news = new(false);
    volatile bool hasEnded;

    public List<ITestCase> Found { get; } = [];
    public List<string> Failures { get; } = [];
    public int Passed { get; private set; }

    /// <summary>Runs the work, and waits until it reports its end or has been silent for too long.</summary>
    /// <remarks>
    /// The work runs on a thread of its own. Under Wine, an exception that leaves a method which was called by reflection damages the
    /// thread, and another exception on the same thread ends in a crash.
    /// </remarks>
    public static TestLog Read(Action<TestLog> work)
    {
        var log = new TestLog();
        new Thread(() => work(log)) { IsBackground = true }.Start();
        while (!log.hasEnded)
        {
            if (log.news.WaitOne(silenceTimeout))
                continue;
            log.Failures.Add("It hangs.");
            break;
        }
        return log;
    }

    public bool OnMessage(IMessageSinkMessage message)
    {
        switch (message)
        {
            case ITestCaseDiscoveryMessage discovery:
                Found.Add(discovery.TestCase);
                break;
            case ITestPassed:
                Passed++;
                break;
            case IFailureInformation error:
                Failures.Add($"{ExceptionUtility.CombineMessages(error)}\n{ExceptionUtility.CombineStackTraces(error)}");
                break;
            case IDiscoveryCompleteMessage or ITestAssemblyFinished:
                hasEnded = true;
                break;
        }
        news.Set();
        return true;
    }
}
