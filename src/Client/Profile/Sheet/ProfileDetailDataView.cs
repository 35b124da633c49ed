namespace VEM.Profile;

/// <summary>The second page of a profile: the player's progress in the game.</summary>
[FromTemplate]
public sealed class ProfileDetailDataView : Component
{
    /// <summary>The progress in the main quest, by difficulty.</summary>
    ProfileProgressView[] questList = [];

    /// <summary>The numbers of stories, characters, equipment and trophies.</summary>
    VEMTextLabel[] detailList = [];

    ProfileProgressView stars = null!;

    public void UpdateView(ProfileDataModel profile)
    {
        foreach (var (index, row) in questList.Index())
        {
            ProfileQuestProgressEntity progress = profile.MainQuestProgress.FirstOrDefault(each => each.class_type == index + 1, new());
            row.Show(progress.now_count, progress.max_count);
        }
        foreach (var (label, count) in detailList.Zip([profile.AdvCount, profile.UnitCount, profile.EquipCount, profile.TrophyCount]))
            label.SetText($"{count}");
        stars.Show(profile.GetStar, profile.MaxStar);
    }
}
