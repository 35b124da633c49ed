namespace VEM.Character;

/// <summary>The page on which a character receives gifts.</summary>
[FromTemplate]
public sealed class CharaDetailLoveView : ExpTabView
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailLove.prefab";

    ButtonWrapper bonusBtn = null!;

    public Observable<Unit> OnClickBonus => bonusBtn.OnClick;
}
