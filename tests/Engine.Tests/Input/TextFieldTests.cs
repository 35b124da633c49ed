using R3;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class TextFieldTests : GameTest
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
        field.Type("new");
        field.Key(EditKey.Enter);
        Assert.Equal(("new", "new", false), (field.Text, submitted, field.HasFocus));
        field.Focus();
        field.Key(EditKey.Backspace);
        Assert.Equal("", field.Text);
    }

    TextField Field(string attributes, string text)
    {
        var field = Build<TextField>($"<TextField size=\"400 60\" {attributes}><Label id=\"Label\"/></TextField>");
        Host.Loop.Input.TextTarget = field;
        field.Type(text);
        return field;
    }
}
