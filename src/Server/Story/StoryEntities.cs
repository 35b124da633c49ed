/*
 * Turns stories, episodes and rewards into the entities that the client reads, as the calling
 * player stands towards them. AsDetail does most of the work: it asks the call for the lock, the
 * news and the read mark of one episode. EpisodesOf applies it to a whole story, and
 * AsContinuation takes a part of its result.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Converts episodes into the entities of the protocol.</summary>
static class StoryEntities
{
    /// <summary>
    /// Keeps the order of the story's episodes. The story lists rely on that, because they take a
    /// chapter's lock from the first element.
    /// </summary>
    public static ScenarioDetailEntity[] EpisodesOf(this Call call, Story story) => [.. story.Episodes.Select(call.AsDetail)];

    public static ScenarioDetailEntity AsDetail(this Call call, Episode episode)
    {
        // Null means open; otherwise it is the condition's text. The flag, the text and is_release
        // all come from this one value, so they can't contradict each other. A locked episode with
        // a key counts as releasable even if the player can't pay for it.
        string? locked = call.LockOf(episode);
        Description reward = call.Describe(Reward.Stones(episode.Stones));
        return new()
        {
            adv_type = (int)episode.Story.Kind,
            adv_id = episode.Id,
            adv_file_name = episode.Story.File,
            adv_label_name = episode.Label,
            scenario_no = $"{episode.Number}",
            scenario_name = episode.Title,
            is_battle = episode.Battle is null ? 0 : 1,
            notice_flg = call.IsNew(episode) ? 1 : 0,
            is_unlock = locked is null ? 1 : 0,
            unlock_condition_text = locked ?? "",
            is_receive = call.HasRead(episode) ? 1 : 0,
            is_release = locked is not null && episode.Key is not null ? 1 : 0,
            reward_type = reward.Type,
            reward_id = reward.Id,
            reward_count = reward.Count,
            reward_illust_id = reward.Illust,
            release_cost_item = episode.Key is { } key ? PriceOf(call, key) : null,
        };
    }

    /// <summary>Returns the price of an episode. The player only sees the item's name, so it includes how many are needed.</summary>
    static UnlockCostItemEntity PriceOf(Call call, Reward key)
    {
        // The name is changed in place, so AsCost must return an entity that nobody else holds. A
        // count of 3 appends "×3", and a count of 1 leaves the name as it is.
        UnlockCostItemEntity price = call.AsCost(key);
        if (key.Count > 1)
            price.item_name += $"×{key.Count}";
        return price;
    }

    public static StoryContinuousScenarioEntity AsContinuation(this Call call, Episode episode)
    {
        // Going through AsDetail keeps both entities the same for one episode; its lock, reward
        // and price are dropped here.
        ScenarioDetailEntity detail = call.AsDetail(episode);
        return new()
        {
            chapter_no = episode.Story.Id,
            chapter_name = episode.Story.Name,
            adv_type = detail.adv_type,
            adv_id = detail.adv_id,
            adv_file_name = detail.adv_file_name,
            adv_label_name = detail.adv_label_name,
            scenario_no = detail.scenario_no,
            scenario_name = detail.scenario_name,
            is_battle = detail.is_battle,
            notice_flg = detail.notice_flg,
        };
    }

    public static StoryUnlockScenarioEntity AsUnlocked(Story chapter) => new() { chapter_no = chapter.Id, chapter_name = chapter.Name };

    public static StoryRewardListEntity AsStoryReward(this Description reward) =>
        new()
        {
            reward_type = reward.Type,
            reward_id = reward.Id,
            reward_name = reward.Name,
            reward_count = reward.Count,
            reward_illust_id = reward.Illust,
            rarity = reward.Rarity,
            detail = reward.Text,
        };
}
