/*
 * Provokes faults on purpose and checks where they surface. A missing picture and a server crash
 * come out of Dispose as an AggregateException, while Walk.Take and ComponentTypes.Add throw at
 * the call itself. One test checks instead that the client's static state doesn't pass from one
 * run to the next.
 */
using System.Reflection;
using System.Reflection.Emit;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests that the harness reports faults, because every other test relies on it.</summary>
public sealed class HarnessTests
{
    [Fact]
    public void A_missing_picture_fails_the_test_with_its_place()
    {
        var run = new ClientRun();
        // The line break puts the Image on the template's second line, hence "Own:2".
        Templates.Read("Own", "<Group>\n<Image picture=\"Kit/None\"/></Group>").Instantiate(run.Host.Loop.Stage.Root);
        Assert.Contains("Kit/None (Own:2)", Assert.Throws<AggregateException>(run.Dispose).Message);
    }

    sealed class Crash : IEnvelopePart
    {
        public bool IsDue { get; set; }

        public void Fill(Call call, CommonRepository envelope)
        {
            if (IsDue)
                throw new DivideByZeroException();
        }
    }

    [Fact]
    public void A_crash_in_the_server_fails_the_test()
    {
        var crash = new Crash();
        var play = new PlayHost(options: usual => usual with { Extras = [crash] });
        // Set only once the host is built, so that Fill can't throw during construction and the
        // crash belongs to the SignUp call below.
        crash.IsDue = true;
        RepositoryClient.Get<RequestBase, SignupRepository>(ApiName.SignUp, new RequestBase()).Forget();
        play.Host.Run(1);
        Assert.IsType<DivideByZeroException>(play.Faults.First().InnerException);
        // Dispose is expected to throw here, so play isn't declared with using.
        Assert.Contains("The server crashed in SignUp", Assert.Throws<AggregateException>(play.Dispose).Message);
    }

    [Fact]
    public void A_test_meets_nothing_of_the_one_before()
    {
        using (var play = new PlayHost())
        {
            // These two calls leave traces in static state, which the next run must not see.
            play.GoTo(Presenter.Home);
            PopupController.SimplePopupClose(isClose: true);
        }
        using var next = new ClientRun();
        Assert.False(PopupController.IsSimplePopupClose);
        Assert.False(LoadingController.IsInitialized());
        Assert.Null(SceneController.CurrentPresenter);
        Assert.Equal("", ClientSettings.Current.BaseUrl);
    }

    [Fact]
    public void A_walk_finds_a_screen_that_has_stopped_answering()
    {
        using var play = new PlayHost();
        var dead = Assert.Throws<InvalidOperationException>(() =>
            new Walk(play, Presenter.Maintenance).Take(taps: 50, proof: () => play.WaitFor("メニュー"))
        );
        Assert.Contains("fails after 50 taps", dead.Message);
    }

    [Fact]
    public void Two_components_of_one_name_are_an_error()
    {
        var assembly = AssemblyBuilder.DefineDynamicAssembly(new AssemblyName("Other"), AssemblyBuilderAccess.RunAndCollect);
        // Only the simple name Label is the same as that of Engine.Label. The refused Add must
        // leave the earlier entry in place.
        assembly.DefineDynamicModule("Other").DefineType("Other.Label", TypeAttributes.Public, typeof(Component)).CreateType();
        Assert.Contains("Other.Label", Assert.Throws<InvalidOperationException>(() => ComponentTypes.Add(assembly)).Message);
        Assert.Equal(typeof(Engine.Label), ComponentTypes.Find("Label"));
    }
}
