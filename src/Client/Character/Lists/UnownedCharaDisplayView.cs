namespace VEM.Character;

/// <summary>Stands in the place of a list that shows nobody. Its button, where it has one, leads to where more can be had.</summary>
public sealed class UnownedCharaDisplayView : Component
{
    [FromTemplate(Optional = true)]
    ButtonWrapper? button;

    public Observable<Unit> OnClickButton => button?.OnClick ?? Observable.Never<Unit>();

    public void Initialize() => button?.Initialize();
}
