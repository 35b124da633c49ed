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

    /// <summary>Loads her portrait, and puts the bone by which it is held on its parent's place.</summary>
    public Task UpdateSister(SisterModel sister) => ChangePortrait(sister.GetIdValue(), async () =>
        {
            await Portrait.UpdateSister(sister.Picture.GetSisterPath(), UsualFace);
            Portrait.CenterSister();
        });
}
