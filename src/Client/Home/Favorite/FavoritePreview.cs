namespace VEM.Home;

/// <summary>The preview of a character as she will appear on the home screen.</summary>
[FromTemplate]
public sealed class FavoritePreview : Component
{
    CharacterView chara = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel nickNameText = null!;

    /// <param name="unit">The character, or null if the game chooses.</param>
    public void UpdateView(FavoritUnitModel? unit, CharaViewType viewType)
    {
        bool isSomebody = unit is { UnitId: not 0 };
        nameText.SetText(isSomebody ? unit!.CharacterName : "おまかせ");
        nickNameText.SetText(isSomebody ? unit!.UnitName : "");
        if (!isSomebody)
        {
            chara.Unload();
            return;
        }
        bool isBattle = viewType == CharaViewType.Battle;
        string path = LoadCharacterSkeleton.GetCharacterSkeletonPath(unit!.UnitIllustId, isBattle ? "_m1" : "_m0");
        chara.UpdateChara(path, "face1", hasWeapon: false, isBattle).Forget();
    }
}
