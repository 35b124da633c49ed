namespace VEM.ContentBuilding.Portraits;

/// <summary>Two small keepsakes that animations can put on any character: a pin in the hair and a rosette on the chest.</summary>
static class Tokens
{
    public static void Draw(Draft d)
    {
        d.Figure.Draw(new("hat", "head", "acce1") { Hidden = true }, s =>
        {
            Sheet at = s.Placed(-84, 76, 1, 1, -14);
            Ornaments.Bow(at, d.Second, 16, 1.8f);
            Ornaments.Brooch(at.Placed(0, 0, 1.3f, 1.3f), d);
        });
        d.Figure.Draw(
            new("mantle", "chest", "acce2") { Hidden = true, Flows = ["spine"] },
            s =>
            {
                Sheet at = s.Placed(44, 372);
                at.Part("-9,4! 9,4! 14,44! 2,36! -10,46!", d.Accent, 2, 4);
                Ornaments.Frill(at, "0,-9 7,-6 9,0 7,6 0,9 -7,6 -9,0 -7,-6 -0.1,-9", d.Second, -9, 10, 1.5f);
                Ornaments.Brooch(at, d);
            },
            d.Stance.Body
        );
    }
}
