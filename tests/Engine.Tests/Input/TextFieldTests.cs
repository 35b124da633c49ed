using System.Numerics;
using R3;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class TextFieldTests : GameTestBase
{
    [Fact]
    public void A_full_field_takes_nothing_more_and_keeps_its_end()
    {
        TextField field = Field("maxLength=\"5\"", "abcd");
        field.Key(EditKey.Home);
        field.Type("xy");
        Assert.Equal(("xabcd", "x|abcd"), (field.Text, field.Label.Text));
        field.Type("z");
        Assert.Equal("xabcd", field.Text);
    }

    /// <summary>Half a character couldn't be shown, sent or stored.</summary>
    [Fact]
    public void A_character_of_two_chars_is_taken_whole_or_not_at_all()
    {
        TextField field = Field("maxLength=\"4\"", "abc😀");
        Assert.Equal("abc", field.Text);
        field.Text = "あ😀😀";
        Assert.Equal("あ😀", field.Text);
    }

    [Fact]
    public void The_caret_stays_in_its_place_when_a_typed_sign_is_taken_out_again()
    {
        TextField field = Field("", "abcd");
        field.OnChange.Subscribe(text => field.Text = text.Replace("\\", ""));
        field.Key(EditKey.Left);
        field.Key(EditKey.Left);
        field.Type("\\");
        field.Type("x");
        Assert.Equal("abx|cd", field.Label.Text);
    }

    [Theory]
    [InlineData("", "ab")]
    [InlineData("multiLine=\"true\"", "a\nb")]
    public void What_is_pasted_becomes_what_could_be_typed(string attributes, string expected) =>
        Assert.Equal(expected, Field(attributes, "\u200ea\t\r\n\u200db").Text);

    [Fact]
    public void A_selected_text_is_typed_over_and_enter_submits()
    {
        TextField field = Field("", "old name");
        string submitted = "";
        field.OnSubmit.Subscribe(text => submitted = text);
        field.Focus();
        // If the player pastes a picture, the field receives an empty text.
        field.Type("");
        Assert.Equal("old name", field.Text);
        field.Type("new");
        field.Key(EditKey.Enter);
        Assert.Equal(("new", "new", false), (field.Text, submitted, field.HasFocus));
        field.Focus();
        field.Key(EditKey.Backspace);
        Assert.Equal("", field.Text);
    }

    [Theory]
    [InlineData("")]
    [InlineData("wrap=\"true\" verticalAlign=\"Top\"")]
    public void The_mark_of_a_selected_text_surrounds_its_letters(string attributes)
    {
        var field = Build<TextField>(
            "<TextField size=\"400 200\" anchor=\"Top\" text=\"a name\"><Shape id=\"selection\"/>"
                + $"<Label id=\"label\" align=\"Left\" {attributes} anchor=\"Stretch\" margin=\"22 12 22 12\"/></TextField>"
        );
        field.Focus();
        Place mark = field.Selection!.Place;
        Box letters = field.Label.Letters;
        Vector2 rim = (mark.Size - letters.Size) / 2;
        Assert.InRange(rim.Y, 1, 10);
        Assert.Equal(field.Label.Place.ToWorld(letters.Min) - rim, mark.ToWorld(mark.Rect.Min));
    }

    [Fact]
    public void What_is_composed_stands_alone_over_a_selected_text()
    {
        TextField field = Field("", "old name");
        field.Focus();
        field.Compose("あた");
        Assert.Equal("<color=#d0701a>あた</color>|", field.Label.Text);
        field.Compose("");
        Assert.Equal("old name", field.Label.Text);
        field.Compose("あた");
        field.Type("新");
        Assert.Equal("新", field.Text);
    }

    [Fact]
    public void Enter_sends_nothing_half_written_from_a_field_that_wraps()
    {
        TextField field = Field("", "half a comm");
        field.Label.Wrap = true;
        bool isSent = false;
        field.OnSubmit.Subscribe(_ => isSent = true);
        field.Key(EditKey.Enter);
        field.Type("ent");
        Assert.Equal(("half a comment", false), (field.Text, isSent));
    }

    [Fact]
    public void The_tab_key_leads_round_the_fields_that_can_be_touched()
    {
        const string field = "<TextField size=\"100 40\" at=\"{0} 0\"><With.TouchArea/><Label id=\"Label\"/></TextField>";
        CanvasGroup group = Build<CanvasGroup>(
            $"<CanvasGroup>{string.Format(field, -200)}{string.Format(field, 0)}{string.Format(field, 200)}</CanvasGroup>"
        );
        TextField[] fields = [.. group.Object.GetAllInChildren<TextField>()];
        fields[1].Interactable = false;
        fields[0].Focus();
        fields[0].Key(EditKey.Next);
        Assert.True(fields[2].HasFocus);
        fields[2].Key(EditKey.Next);
        Assert.True(fields[0].HasFocus);
        fields[0].Key(EditKey.Previous);
        Assert.True(fields[2].HasFocus);
    }

    [Fact]
    public void A_double_click_on_what_opens_a_field_leaves_it_the_focus()
    {
        var beside = new Vector2(0, 200);
        TextField field = Field("", "");
        field.LoseFocus();
        Host.Tap(beside);
        field.Focus();
        Host.Tap(beside);
        Assert.True(field.HasFocus);
        Host.Run(1);
        Host.Tap(beside);
        Assert.False(field.HasFocus);
    }

    /// <summary>The second half of a double click takes the focus from no field, unless it gives it to another.</summary>
    [Fact]
    public void A_double_click_from_one_field_into_the_next_ends_the_first()
    {
        TextField[] fields = [Field("", "1"), Field("", "2")];
        Array.ForEach(fields, field => field.Object.Add(new TouchArea()));
        fields[1].Place.AnchoredPosition = new Vector2(0, 70);
        var ended = new List<string>();
        fields[0].OnEndEdit.Subscribe(ended.Add);
        Host.Tap(new Vector2(0, 20));
        Host.Tap(new Vector2(0, 50));
        Assert.True(fields[1].HasFocus);
        Assert.Equal(["1"], ended);
    }

    TextField Field(string attributes, string text)
    {
        var field = Build<TextField>($"<TextField size=\"400 60\" {attributes}><Label id=\"Label\"/></TextField>");
        Host.Loop.Input.TextTarget = field;
        field.Type(text);
        return field;
    }
}
