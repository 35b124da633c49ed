namespace VEM.Missions;

/// <summary>The board of the ordinary login bonus, with a character who speaks.</summary>
[FromTemplate]
public sealed class LoginBonusNomalView : LoginBonusBoardView
{
    CharacterView chara = null!;
    BalloonView balloon = null!;

    public override Task UpdateView(LoginBonusDataModel data)
    {
        balloon.UpdateCharaNameText(data.CharacterName);
        UpdateText(data.DialogUe1);
        string background = $"Assets/AssetBundles/Sprites/Bg/OutGame{GameManager.Instance.QualityFolderName}/{data.BgId}.png";
        return Task.WhenAll(base.UpdateView(data), Show(chara, data.Chara), BackGroundController.UpdateBackGround_FullPath(background));
    }

    public void UpdateText(string text) => balloon.UpdateBodyText(text);
}
