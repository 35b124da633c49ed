namespace VEM.Character;

/// <summary>
/// Shown instead of an empty list. Its button, if there is one, opens a screen on which the player can get characters or sisters.
/// </summary>
public sealed class UnownedCharaDisplayView : Component
{
    [FromTemplate(Optional = true)]
    ButtonWrapper? button;

    public Observable<Unit> OnClickButton => button?.OnClick ?? Observable.Never<Unit>();

    public void Initialize() => button?.Initialize();
}
