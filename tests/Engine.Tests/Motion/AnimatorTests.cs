using Xunit;

namespace VEM.Engine.Tests;

public sealed class AnimatorTests : GameTestBase
{
    const string Pip = """
        <Animator>
          <With.AnimatorState name="Lit" when="Status=1" loop="true"/>
          <With.AnimatorState name="Lost" when="Status=0"/>
          <With.AnimatorState name="Warning" when="warn" next="Lit"/>
          <With.Track in="Lit" turn="0:0 1:10"/>
          <With.Track in="Lost Warning" x="0:0 1:100"/>
        </Animator>
        """;

    readonly Animator animator;

    public AnimatorTests() => animator = Build<Animator>(Pip);

    (string State, float X, float Turn) Now =>
        (animator.State, MathF.Round(animator.Place.AnchoredPosition.X), MathF.Round(animator.Place.Rotation));

    [Fact]
    public void Parameters_and_triggers_lead_from_state_to_state()
    {
        Host.Run(1.5);
        Assert.Equal(("Lit", 0, 5), Now);
        animator.SetInteger("Status", 0);
        Host.Run(2);
        Assert.Equal((("Lost", 100, 0), 1), (Now, animator.NormalizedTime));
        animator.SetTrigger("warn");
        Host.Run(0.5);
        Assert.Equal(("Warning", 50, 0), Now);
        Host.Run(0.7);
        Assert.Equal(("Lit", 0, 2), Now);
    }

    [Fact]
    public void A_state_that_plays_is_not_begun_anew_and_can_be_held_anywhere()
    {
        Host.Run(0.5);
        animator.Play("Lit");
        Assert.Equal(("Lit", 0, 5), Now);
        (animator.NormalizedTime, animator.Speed) = (0.9f, 0);
        Host.Run(1);
        Assert.Equal(("Lit", 0, 9), Now);
    }

    [Fact]
    public void Hidden_it_rests_and_remembers_what_it_is_asked()
    {
        Host.Run(0.5);
        animator.Object.SetActive(false);
        animator.Play("Lost");
        Host.Run(1);
        Assert.Equal(("", 0, 0), Now);
        animator.Object.SetActive(true);
        Host.Run(0.5);
        Assert.Equal(("Lost", 50, 0), Now);
    }

    [Fact]
    public void A_controller_moves_the_animators_own_object_until_another_comes()
    {
        var camera = Build<Animator>("""<Animator z="-10"/>""");
        camera.SetController(Templates.Read("Test/Zoom", """<Group><With.Track z="0:0 1:4"/></Group>"""));
        Host.Run(2);
        Assert.Equal(-6, camera.Place.Z);
        camera.SetController(null);
        Assert.Equal((-10, 0), (camera.Place.Z, camera.Object.Children.Count));
    }
}
