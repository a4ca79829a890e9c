namespace Moments;

// The table `offers`: what each offer does for the hero, with each weapon.
partial class Balance
{
    void Offers(Func<string, bool> wanted)
    {
        foreach (var weapon in definitions.GetAllOf<WeaponDataConfig>())
        {
            var trials = Play(seed => new Usefulness.Trial(weapon.Id, offer => wanted($"{weapon.Id} {offer}")));
            foreach (var changes in trials.SelectMany(changes => changes).GroupBy(change => change.Offer))
                Console.WriteLine($"{weapon.Id,-22} {Change.Mean(changes)}");
        }
    }
}
