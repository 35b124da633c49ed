namespace VEM.Title;

public sealed class PopupQualitySelectView : PopupViewBase
{
    const int High = 1;

    /// <summary>The light pictures first, as the settings count them.</summary>
    [FromTemplate]
    VEMRadioButtonGroup radioGroup = null!;

    /// <summary>Tells the number of the choice.</summary>
    public Observable<int> OnSelectChange => radioGroup.OnSelectedChanged.Select(group => group.SelectedIndex);

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        radioGroup.UpdateSelected(High);
    }
}
