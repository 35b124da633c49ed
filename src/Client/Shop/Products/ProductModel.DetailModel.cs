namespace VEM.Shop;

partial class ProductModel
{
    /// <summary>One reward of a product. The popup for an item's details also uses this model.</summary>
    /// <param name="Reward">The data that all rewards have, inside and outside the shop.</param>
    public sealed record DetailModel(RewardDetail Reward)
    {
        public static DetailModel Nothing { get; } = new(new RewardDetail(RewardType.None, 0));

        /// <summary>The number of pieces into which the reward is converted if the player already has it.</summary>
        public int ChangePieceCount { get; private init; }

        public string PieceIllustId { get; private init; } = "";

        public bool IsBoy { get; private init; }

        public string RemainingTime { get; private init; } = "";

        public bool IsExpirationAlert { get; private init; }

        /// <summary>The picture id of the only character who can wear the equipment; 0 if everybody can.</summary>
        public int EquipUnitIllustId { get; private init; }

        // The next five properties describe the best copy of this equipment that the player has.
        public int EquipLimitBreakCount { get; private init; }
        public int EquipMaxLimitBreakCount { get; private init; }
        public bool IsEquipAwake { get; private init; }
        public int EquipResonanceCount { get; private init; }
        public int MaxEquipResonanceCount { get; private init; }

        /// <summary>How many more pieces of the character the player can use; null if the reward isn't pieces.</summary>
        public PieceNeed? Need { get; private init; }

        /// <summary>Whether the reward is a character whom the player already has.</summary>
        public bool BecomesPieces => Reward is { Type: RewardType.Chara, HaveCount: > 0 };

        /// <summary>Whether the reward is converted because the player already has it. This can also happen to sisters.</summary>
        public bool Converts => BecomesPieces || (Reward is { Type: RewardType.Sister, HaveCount: > 0 } && ChangePieceCount > 0);

        public static DetailModel Of(ProductDetailEntity record) =>
            new(RewardDetail.Of(record) with { IsTransformed = true })
            {
                ChangePieceCount = record.convert_item_count,
                PieceIllustId = record.convert_item_illust_id,
                IsBoy = record.is_boy.IsSet(),
                RemainingTime = record.limit_date_text,
                IsExpirationAlert = record.is_expiration_alert.IsSet(),
                EquipUnitIllustId = record.equip_unit_illust_id,
                EquipLimitBreakCount = record.equip_limit_break_count,
                EquipMaxLimitBreakCount = record.equip_max_limit_break_count,
                IsEquipAwake = record.is_equip_awake.IsSet(),
                EquipResonanceCount = record.equip_resonance_count,
                MaxEquipResonanceCount = record.equip_max_resonance_count,
                Need = record.unit_rarity_up_cost_list is [_, ..] steps ? new PieceNeed(steps, record.have_count) : null,
            };

        /// <param name="costume">The clothes of a character. They don't matter for other rewards.</param>
        public string GetThumbPath(CostumeType costume) => (Reward with { IsTransformed = costume == CostumeType.Combat }).GetPath();

        public string GetPiecePath() => $"Assets/AssetBundles/Sprites/Item/S/{PieceIllustId}.png";
    }
}
