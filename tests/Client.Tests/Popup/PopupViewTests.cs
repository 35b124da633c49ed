namespace VEM.Tests;

public class PopupViewTests : PopupTest
{
    /// <summary>If there are more sounds than ids, the sounds are ignored.</summary>
    [Theory]
    [InlineData("SE_2003 SE_2002", "SE_2002")]
    [InlineData("SE_2003 SE_2002 SE_2003 SE_2003", "SE_2006")]
    public void Buttons_answer_and_sound_by_their_position(string sounds, string heard)
    {
        PopupViewBase view = Build([7, 8, 9], sounds.Split(' '), null, out List<IPopupData> answers);
        Press(1);
        Assert.Equal((3, 8), (Assert.Single(answers).Idx, answers[0].BtnId));
        Assert.True(HasSounded(heard));
        Assert.False(view.IsHide);
    }

    /// <summary>The last flag is for the area beside the window.</summary>
    [Theory]
    [InlineData(true, false, false)]
    [InlineData(false, true, true)]
    public void Only_enabled_buttons_answer(bool first, bool second, bool last)
    {
        Build([7, 8, 9], null, [first, second, last], out List<IPopupData> answers);
        Press(0);
        Press(1);
        PressBeside();
        int[] expected = first ? [7] : [8, -1];
        Assert.Equal(expected, answers.Select(answer => answer.BtnId));
    }

    /// <summary>Each tap that comes too early restarts the pause. Buttons that close the popup need no pause.</summary>
    [Fact]
    public void Who_clicks_on_without_a_pause_answers_nothing()
    {
        PopupViewBase view = Build([7, 8, 9], [Se.Cancel, Se.Decide, Se.Decide], null, out List<IPopupData> answers);
        Host.Await(view.Show());
        for (int i = 0; i < 5; i++)
        {
            Host.Tap(Vector2.Zero);
            Host.Run(0.15);
        }
        Assert.Empty(answers);
        Host.Tap(new Vector2(-200, 0));
        Host.Run(0.3);
        Assert.Equal(7, Assert.Single(answers).BtnId);
        Press(1);
        Assert.Equal(8, answers[1].BtnId);
    }

    PopupViewBase Build(int[] ids, string[]? sounds, bool[]? enables, out List<IPopupData> answers)
    {
        var view = Templates.Get("Test/Popup")!.Instantiate<PopupViewBase>(On(PopupLayer.First));
        view.Initialize(new PopupData(3, 0), ids, sounds, enables);
        Host.Await(view.Show());
        Read();
        List<IPopupData> heard = answers = [];
        view.OnClick.Subscribe(heard.Add);
        return view;
    }
}
