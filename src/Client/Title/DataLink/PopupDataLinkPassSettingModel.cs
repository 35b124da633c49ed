/*
 * Holds both entries, the password at index 0 and its repetition at 1; only the first is tested
 * against the rule, so callers need both checks.
 */
namespace VEM.Title;

/// <summary>The new link password, typed twice.</summary>
public sealed class PopupDataLinkPassSettingModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public string[] Passwords { get; } = ["", ""];

    public void SetPassword(int index, string text) => Passwords[index] = text;

    public bool IsLimitPassword() => LinkPasswordRule.IsLimitPassword(Passwords[0]);

    public bool IsEqualsPassword() => Passwords[0] == Passwords[1];
}
