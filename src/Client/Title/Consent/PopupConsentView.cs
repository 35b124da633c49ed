namespace VEM.Title;

public sealed class PopupConsentView : PopupViewBase
{
    [FromTemplate]
    ButtonWrapper serviceTeramsBtn = null!;

    [FromTemplate]
    ButtonWrapper privacyBtn = null!;

    public Observable<Unit> OnClickServiceTerms => serviceTeramsBtn.OnClick.TakeUntil(Gone);
    public Observable<Unit> OnClickPrivacy => privacyBtn.OnClick.TakeUntil(Gone);

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        serviceTeramsBtn.Initialize();
        privacyBtn.Initialize();
    }
}
