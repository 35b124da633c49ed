using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A list of missions with one player's current progress.</summary>
/// <param name="last">Its last day; null for one without an end.</param>
sealed class RunningMissions(Call call, MissionList list, MissionBook.Sheet sheet, DateOnly first, DateOnly? last)
{
    /// <summary>A mission's progress is announced in this many steps, so that one battle doesn't show a dozen banners.</summary>
    const int Announcements = 5;

    public MissionList List => list;
    public MissionBook.Sheet Sheet => sheet;
    public DateOnly First => first;
    public DateOnly? Last => last;

    public bool IsUnlocked => list.Key == 0 || call.Held(list.Key) > 0;
    public bool IsAllReceived => list.Missions.All(IsReceived);
    public IEnumerable<Mission> Receivable => list.Missions.Where(CanReceive);

    /// <summary>How many campaign coins the player has received from the missions in this run.</summary>
    public int Coins => list.Missions.Where(IsReceived).SelectMany(mission => mission.Rewards).Where(IsCoin).Sum(reward => reward.Count);

    /// <summary>Whether a reward is one of the campaign's coins, which have no use outside it.</summary>
    public bool IsCoin(Reward reward) => reward.Kind == RewardKind.Item && reward.Id == list.Campaign?.Coins.Id;

    public bool CanComplete => list.Campaign is { } campaign && !sheet.IsCompleted && Coins >= campaign.Coins.Count;

    /// <summary>
    /// Returns whether the missions of a day are available. Those of the first day are, even when the clock was set back.
    /// </summary>
    public bool HasBegun(int day) => day == 1 || call.Today >= first.AddDays(day - 1);

    public bool IsOpen(Mission mission) =>
        HasBegun(mission.Day)
        && (mission.After == 0 || sheet.Received.Contains(mission.After))
        && IsUnlocked
        && (mission.Link != Link.None || mission.Needs is null || call.LockOf(Unlocks.Find(mission.Needs)) is null);

    public bool IsReceived(Mission mission) => sheet.Received.Contains(mission.Id);

    public bool IsAchieved(Mission mission) => ProgressOf(mission) == TargetOf(mission);

    public bool CanReceive(Mission mission) => !IsReceived(mission) && IsOpen(mission) && IsAchieved(mission);

    public int TargetOf(Mission mission) => mission.Measure == Measure.Others ? list.Missions.Length - 1 : mission.Target;

    public int ProgressOf(Mission mission) =>
        IsReceived(mission)
            ? TargetOf(mission)
            : Math.Min(TargetOf(mission), Math.Max(Noted(mission), IsOpen(mission) ? Read(mission) : 0));

    int Noted(Mission mission) => sheet.Progress.GetValueOrDefault(mission.Id);

    int Read(Mission mission) =>
        mission.Measure switch
        {
            Measure.Rank => call.Player.Get<ProfileBook>().Rank,
            Measure.Characters => call.Player.Get<CharacterBook>().Characters.Count,
            Measure.Sisters => call.Player.Get<SisterBook>().Sisters.Count,
            Measure.CharacterLevel => call.Player.Get<CharacterBook>().Characters.Max(owned => (int?)owned.Level) ?? 0,
            Measure.MainStage => call.Player.Get<MainQuestBook>().Stages.IsCleared(mission.Subject).AsFlag(),
            Measure.Others => list.Missions.Count(other => other.Measure != Measure.Others && IsAchieved(other)),
            _ => 0,
        };

    /// <summary>Updates the open missions that count the deed, or whose value it has changed.</summary>
    public void Hear(Deed deed)
    {
        foreach (Mission mission in list.Missions)
        {
            var (before, target) = (Noted(mission), TargetOf(mission));
            if (before >= target || (mission.Deed is not null && !mission.Counts(deed)) || !IsOpen(mission))
                continue;
            int now = mission.Deed is null ? ProgressOf(mission) : (int)Math.Min(target, before + deed.Amount);
            if (now == before)
                continue;
            sheet.Progress[mission.Id] = now;
            // During the tutorial, a banner would cover the guide's text.
            if (
                (long)now * Announcements / target > (long)before * Announcements / target
                && !call.Player.Get<TutorialBook>().IsInTutorial()
            )
                call.Announce(mission.Name, now, target);
        }
    }

    /// <summary>Records the current progress, so that the next deed doesn't announce it.</summary>
    public void Settle()
    {
        foreach (Mission mission in list.Missions.Where(mission => ProgressOf(mission) > 0))
            sheet.Progress[mission.Id] = ProgressOf(mission);
    }
}
