namespace VEM.Events;

/// <summary>The reward steps of a damage challenge, from the highest down.</summary>
public sealed class EnchantRewardListItemModel
{
    /// <param name="myStepDamage">The player's best total damage on this stage.</param>
    public EnchantRewardListItemModel(EnchantRewardListEntity entity, long myStepDamage, string stageName)
    {
        (StageName, ClassType) = (stageName, entity.class_type);
        IEnumerable<EnchantQuestDamageRewardList> steps = entity.reward_list_by_need_total_damage;
        int myStep = steps.Reverse().TakeWhile(step => step.need_total_damage <= myStepDamage).LastOrDefault()?.step ?? DamageSteps.NoStep;
        DropList = [.. steps.Select(step => EnchantDropDataModel.Of(step, myStep))];
    }

    public List<EnchantDropDataModel> DropList { get; }
    public string StageName { get; }
    public int ClassType { get; }

    /// <summary>
    /// The position of the step to which the list scrolls: the highest one that the player has reached, or else the lowest.
    /// </summary>
    public int MyStepIndex => DropList.FindLastIndex(drop => drop.IsMyStep) is >= 0 and int mine ? mine : DropList.Count - 1;

    /// <summary>
    /// Returns the reward lists with the data of their stages, which are matched by position. If a list has no stage, the player's damage
    /// counts as 0.
    /// </summary>
    public static EnchantRewardListItemModel[] Of(EnchantRewardListEntity[] lists, IEnumerable<(long Damage, string Name)> stages)
    {
        (long Damage, string Name)[] known = [.. stages];
        return
        [
            .. lists.Select(
                (list, place) =>
                    place < known.Length ? new(list, known[place].Damage, known[place].Name) : new EnchantRewardListItemModel(list, 0, "")
            ),
        ];
    }

    /// <summary>Returns the steps as rows of a list.</summary>
    public ListModel Rows() =>
        ListModel.OfClickable(DropList.Select((drop, place) => new PopupEnchantQuestRewardListItemModel(drop, place)));
}
