namespace VEM.Vote;

/// <summary>One of the five winners. She is alone when her place is announced, and on the podium in the finale.</summary>
[FromTemplate]
public sealed class VoteWinnerView : Component
{
    CharacterView charaView = null!;
    TimelinePlayer entrance = null!;

    public int UnitId { get; set; }

    public Task Load()
    {
        string path = LoadCharacterSkeleton.GetCharacterSkeletonPath(UnitId, "_m1");
        return charaView.UpdateChara(path, PopuplarityRootModel.CharaFaceVote, hasWeapon: true, transformed: true);
    }

    /// <summary>Shows the winner. The finale calls this in each of its repetitions, but she enters only once.</summary>
    public void Appear(bool isFinale)
    {
        if (Object.IsActive)
            return;
        Object.SetActive(true);
        entrance.Play(isFinale ? "Podium" : "Alone");
    }
}
