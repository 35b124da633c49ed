namespace VEM.Character;

public sealed class SisterDetailModel : DetailModel<SisterModel>
{
    /// <inheritdoc cref="DetailModel{T}.Shown"/>
    public SisterModel Sister => Shown;
}

public sealed class SisterDetailView : DetailView
{
    public const string Template = "Assets/Prefabs/View/Chara/SisterDetailView.prefab";

    public void UpdateName(SisterModel sister) => CharaNameRoot.UpdateView(sister, sister.SisterName);

    /// <summary>Loads the sister's portrait and centres it.</summary>
    public Task UpdateSister(SisterModel sister) => ChangePortrait(sister.GetIdValue(), async () =>
        {
            await Portrait.UpdateSister(sister.Picture.GetSisterPath(), UsualFace);
            Portrait.CenterSister();
        });
}
