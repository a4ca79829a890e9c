using System.Runtime.InteropServices;
using static Engine.Audio.Units;

namespace Art.Synth;

/// <summary>Hears a sound piece by piece, and notes how much of it the ear gets in each hop of time.</summary>
public sealed class LoudnessMeter(int channels, float hopMs)
{
    readonly int hop = Samples(hopMs);
    readonly double[] filterStates = new double[4 * channels];
    readonly List<double> energy = [];
    int frames;

    public void Hear(ReadOnlySpan<float> samples)
    {
        int count = samples.Length / channels;
        while (energy.Count <= (frames + count) / hop) energy.Add(0);
        var sums = CollectionsMarshal.AsSpan(energy);
        for (int channel = 0; channel < channels; channel++)
        {
            var state = filterStates.AsSpan(4 * channel, 4);
            double a1 = state[0];
            double a2 = state[1];
            double b1 = state[2];
            double b2 = state[3];
            for (int i = 0; i < count; i++)
            {
                // A shelf for the head and a high pass for the ear; the constants are the standard's, for 48 kHz.
                double a = samples[i * channels + channel] + 1.69065929318241 * a1 - 0.73248077421585 * a2;
                double shelf = 1.53512485958697 * a - 2.69169618940638 * a1 + 1.19839281085285 * a2;
                a2 = a1;
                a1 = a;
                double b = shelf + 1.99004745483398 * b1 - 0.99007225036621 * b2;
                double heard = b - 2 * b1 + b2;
                b2 = b1;
                b1 = b;
                sums[(frames + i) / hop] += heard * heard;
            }
            state[0] = a1;
            state[1] = a2;
            state[2] = b1;
            state[3] = b2;
        }
        frames += count;
    }

    /// <summary>In LUFS, of a window that moves on by hops; at least one, however short the sound.</summary>
    public List<float> Levels(float windowMs)
    {
        int hops = (int)(windowMs / hopMs);
        var levels = new List<float>();
        for (int first = 0; first == 0 || first + hops <= energy.Count; first++)
        {
            double sum = 0;
            for (int i = first; i < Math.Min(first + hops, energy.Count); i++) sum += energy[i];
            levels.Add((float)(-0.691 + 10 * Math.Log10(sum / (hops * hop) + 1e-12)));
        }
        return levels;
    }
}
